import type { LegalTexts } from '../legal-texts';

/** For the hotel in this repo: no lawyer has read them. */
export const en: LegalTexts = {
  TERMS_OF_SERVICE_DETAIL: `These terms apply when you use the app of {{brand}}. The app is run by {{company}}.

## 1. Your account

You need an account to pair your phone to a room, to send requests and to see your bill. Please keep your password to yourself. If you think that somebody else knows it, change it and tell us at {{email}}.

## 2. Your room

The app controls the room that you are staying in, from check-in to check-out. Whoever you share your pairing code with can do the same.
`,
  TERMS_OF_SERVICE_DETAIL_2: `
## 3. Orders and requests

- An order is binding once the hotel has confirmed it.
- Prices include taxes and service, and go on your room’s bill unless you pay at once.
- You can cancel free of charge until the hotel starts to prepare it.

## 4. What we can’t promise

We do our best to keep the app running. If it doesn’t, reception helps you day and night.
`,
  TERMS_OF_SERVICE_DETAIL_3: `
## 5. Changes

We tell you in the app before new terms apply. If you don’t agree, you can delete your account in your profile.

Questions? Write to {{email}}.`,
  TERMS_OF_SERVICE_DETAIL_4: `These conditions apply to stays that you book or prepare with the app of {{brand}}.

## 1. Arrival and departure

Your room is ready from 15:00 and yours until 11:00 on the day you leave.

## 2. Checking in with the app

Please enter names as they stand in the passport. The front desk may ask to see it.

## 3. Deposit

We reserve an amount on your card for extras. What you don’t use is released when you check out; your bank may take a few days to show it.

## 4. Cancelling

Unless your rate says otherwise, you can cancel free of charge until 18:00 on the day before you arrive.`,
  PRIVACY_POLICY_DETAIL: `{{company}} looks after your data as it looks after you: with care, and no longer than needed.

## 1. What we keep

- Your name, e-mail address and phone number, so that we know who to welcome.
- Your stays, requests and orders, so that we can carry them out.
- Your language and preferences, so that you don’t have to tell us twice.
`,
  PRIVACY_POLICY_DETAIL_2: `
## 2. Who sees it

The hotel that you stay at, and those who work for it. We don’t sell your data to anybody.

## 3. How long

We delete what belongs to a stay three years after it, and what belongs to a bill when the law allows it.
`,
  PRIVACY_POLICY_DETAIL_3: `
## 4. Your rights

You can see, correct and delete your data at any time. Your profile has a button for it, or write to {{email}}.

More on our website: {{privacy_policy_url}}`,
  PRIVACY_POLICY_DETAIL_4: `This is what {{brand}} keeps about you, why, and for how long. If something is unclear, write to {{email}}.`,
  TABLE_POLICY: `| What | Why | How long |
|---|---|---|
| Name, e-mail, phone | To know who you are | Until you delete your account |
| Passport | The law asks for it | Until you check out |
| Stays and requests | To carry them out | 3 years |
| Bills | The law asks for it | 10 years |`,
  PRIVACY_POLICY_DETAIL_5: 'Last changed on 1 January 2027.',
};
