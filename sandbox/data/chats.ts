/*
 * Answers a guest's message by looking for words in English, French or Arabic. The language of the
 * answer comes from say, not from the message, so a French question can get an English reply.
 */
import type { Say } from './nodes';

/**
 * The property is fixed, so only nodes of hotel 12 can be linked; the pool answer puts the same
 * link into all three languages.
 */
const page = (node: number) => `solvera://nodescreen?property_id=12&node_id=${node}`;

/** What the front desk answers, by what a guest's message speaks of. */
const ANSWERS: [RegExp, (say: Say) => string][] = [
  [
    /towel|pillow|serviette|oreiller|منشف|وساد/i,
    (say) =>
      say(
        'Of course. Housekeeping brings them up in ten minutes.',
        'Bien sûr. On vous les apporte dans dix minutes.',
        'بالتأكيد. سيحضرها لك قسم التدبير المنزلي خلال عشر دقائق.',
      ),
  ],
  [
    /pool|spa|swim|piscine|nager|مسبح/i,
    (say) =>
      say(
        `The pool on the roof is open until 22:00. Here is all about it: ${page(1242)}`,
        `La piscine sur le toit est ouverte jusqu’à 22 h. Tout est ici : ${page(1242)}`,
        `المسبح على السطح مفتوح حتى الساعة 22:00. كل التفاصيل هنا: ${page(1242)}`,
      ),
  ],
  [
    /taxi|airport|aéroport|سيارة|مطار/i,
    (say) =>
      say(
        'With pleasure. For when shall we call the taxi?',
        'Avec plaisir. Pour quelle heure voulez-vous le taxi ?',
        'بكل سرور. متى تريد سيارة الأجرة؟',
      ),
  ],
  [/thank|merci|شكر/i, (say) => say('You’re welcome!', 'Je vous en prie !', 'على الرحب والسعة!')],
];

/**
 * The first matching entry wins, so order matters: "Thanks for the towels" gets the towel answer,
 * because thanks come last in the list. A message that matches nothing, even an empty one, gets
 * the general reply.
 */
export const answerTo = (text: string, say: Say) =>
  ANSWERS.find(([subject]) => subject.test(text))?.[1](say) ??
  say(
    'Thank you for your message. We’ll see to it and write again shortly.',
    'Merci pour votre message. Nous nous en occupons et revenons vers vous.',
    'شكرًا على رسالتك. سنهتم بالأمر ونعاود الكتابة إليك قريبًا.',
  );

/** What stands in the chat before the guest has written anything. */
export const welcome = (name: string, say: Say) =>
  say(
    `Welcome to ${name}! Is there anything that we can do before you arrive?`,
    `Bienvenue au ${name} ! Pouvons-nous faire quelque chose avant votre arrivée ?`,
    `أهلًا بك في ${name}! هل من شيء يمكننا القيام به قبل وصولك؟`,
  );
