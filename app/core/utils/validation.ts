const SPECIAL = /[ !#$%^&*()_+\-=[\]{};':|,.<>/?@"\\]/;
const NOT_IN_NAMES = /[\d!#$%^&*()_+\-=[\]{};':|,.<>/?~@"\\`]/;

/** What a browser accepts in an e-mail field; the domain needs no dot. */
const EMAIL = /^[\w.!#$%&'*+/=?^`{|}~-]+@[a-z\d](?:[a-z\d-]{0,61}[a-z\d])?(?:\.[a-z\d](?:[a-z\d-]{0,61}[a-z\d])?)*$/i;

/** With a last label of two or three characters. */
const FULL_EMAIL = /^\w+(?:[+.-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,3}$/;

export const containsSpecialChar = (text: string) => SPECIAL.test(text);

/** The first character that a person's name can't have, or nothing. */
export const noSpecialCharAndNumber = (text: string) => text.match(NOT_IN_NAMES)?.[0];

export const checkEmail = (text: string) => EMAIL.test(text);
export const checkEmailFull = (text: string) => FULL_EMAIL.test(text);
