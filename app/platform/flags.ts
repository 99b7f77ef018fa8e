/** Whether the letters that stand for a country are drawn as its flag. */
export const canDrawFlags = () => true;
