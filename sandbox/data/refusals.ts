import { speak } from './nodes';

/** Refusals that a guest may read on the screen, in French and Arabic. */
const TEXTS: Record<string, [string, string]> = {
  'Wrong e-mail address or password.': [
    'Adresse e-mail ou mot de passe incorrect.',
    'البريد الإلكتروني أو كلمة المرور غير صحيحة.',
  ],
  'Wrong property ID or secret.': [
    'Identifiant ou code secret de l’établissement incorrect.',
    'معرّف المنشأة أو رمزها السري غير صحيح.',
  ],
  'Property not found': ['Cet hôtel n’existe pas', 'هذا الفندق غير موجود'],
  'Pairing code is invalid': ['Le code d’association est incorrect', 'رمز الاقتران غير صحيح'],
  'User with the same login is already registered': [
    'Un compte existe déjà avec cet identifiant',
    'يوجد حساب مسجّل بهذه البيانات',
  ],
  'Current password is invalid': ['Le mot de passe actuel est incorrect', 'كلمة المرور الحالية غير صحيحة'],
  "Password can't be blank": ['Le mot de passe est obligatoire', 'كلمة المرور مطلوبة'],
  'Please choose a password of at least 8 characters, with a lowercase letter, a capital letter and a number.': [
    'Choisissez un mot de passe d’au moins 8 caractères, avec une minuscule, une majuscule et un chiffre.',
    'يرجى اختيار كلمة مرور من 8 أحرف على الأقل، تضم حرفًا صغيرًا وحرفًا كبيرًا ورقمًا.',
  ],
  "The two passwords don't match.": ['Les deux mots de passe sont différents.', 'كلمتا المرور غير متطابقتين.'],
  'Please enter your first name.': ['Indiquez votre prénom.', 'يرجى إدخال اسمك الأول.'],
  'Please enter your last name.': ['Indiquez votre nom.', 'يرجى إدخال اسم عائلتك.'],
  'Please enter a valid email address.': ['Indiquez une adresse e-mail valide.', 'يرجى إدخال بريد إلكتروني صحيح.'],
  'We know nobody with this e-mail address.': [
    'Nous ne connaissons personne à cette adresse.',
    'لا نعرف أحدًا بهذا البريد الإلكتروني.',
  ],
  'This e-mail address is already confirmed.': ['Cette adresse est déjà confirmée.', 'تم تأكيد هذا البريد من قبل.'],
  'This phone number doesn’t exist.': ['Ce numéro de téléphone n’existe pas.', 'رقم الهاتف هذا غير موجود.'],
  'This code is wrong.': ['Ce code est incorrect.', 'هذا الرمز غير صحيح.'],
  'This code has expired. Please ask for a new one.': [
    'Ce code a expiré. Demandez-en un nouveau.',
    'انتهت صلاحية هذا الرمز. يرجى طلب رمز جديد.',
  ],
  'Please accept the new terms of DEZ DISCOVERY first.': [
    'Acceptez d’abord les nouvelles conditions de DEZ DISCOVERY.',
    'يرجى أولاً قبول الشروط الجديدة لبرنامج DEZ DISCOVERY.',
  ],
  'This room belongs to somebody else': ['Cette chambre est celle d’un autre client', 'هذه الغرفة مخصّصة لنزيل آخر'],
};

/** `language` is a request's Accept-Language. */
export const refusalIn = (language: string, text: string) =>
  speak(language.slice(0, 2))(text, ...(TEXTS[text] ?? [text, text]));
