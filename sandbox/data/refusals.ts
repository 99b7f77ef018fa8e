import { speak } from './nodes';

/** Refusals that a guest may read on the screen, in French and Arabic. */
const TEXTS: Record<string, [string, string]> = {
  'Wrong e-mail address or password.': [
    'Adresse e-mail ou mot de passe incorrect.',
    'البريد الإلكتروني أو كلمة المرور غير صحيحة.',
  ],
  'Property not found': ['Cet hôtel n’existe pas', 'هذا الفندق غير موجود'],
  'Pairing code is invalid': ['Le code d’association est incorrect', 'رمز الاقتران غير صحيح'],
  'User with the same login is already registered': [
    'Un compte existe déjà avec cet identifiant',
    'يوجد حساب مسجّل بهذه البيانات',
  ],
  'Current password is invalid': ['Le mot de passe actuel est incorrect', 'كلمة المرور الحالية غير صحيحة'],
  'This room belongs to somebody else': ['Cette chambre est celle d’un autre client', 'هذه الغرفة مخصّصة لنزيل آخر'],
};

/** `language` is a request's Accept-Language. */
export const refusalIn = (language: string, text: string) =>
  speak(language.slice(0, 2))(text, ...(TEXTS[text] ?? [text, text]));
