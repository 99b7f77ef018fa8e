/*
 * Holds the French wording of the terms of use, the conditions for stays and the privacy policy.
 * `readLegalTexts` imports it on demand, when French is the language asked for. A long document is
 * cut into pieces under numbered keys: the terms have sections 1 and 2 in the first piece, 3 and 4
 * in the second and 5 in the third. `TERMS_OF_SERVICE_DETAIL_4` begins again at section 1, because
 * it is a document of its own.
 */
import type { LegalTexts } from '../legal-texts';

/**
 * The type asks for every key, so a missing piece fails to compile; English stands in for a whole
 * language, not for single keys. A piece that goes on ends with a line break and the next one
 * starts with one, which leaves the blank line before a heading when they are joined. The names in
 * double braces, such as `{{privacy_policy_url}}`, are the same as in English and must not be
 * translated. In `TABLE_POLICY` the row of dashes parts the head from the body, and each row needs
 * its three cells.
 */
export const fr: LegalTexts = {
  TERMS_OF_SERVICE_DETAIL: `Ces conditions s’appliquent lorsque vous utilisez l’application de {{brand}}, exploitée par {{company}}.

## 1. Votre compte

Il vous faut un compte pour associer votre téléphone à une chambre, envoyer des demandes et consulter votre note. Gardez votre mot de passe pour vous. Si vous pensez que quelqu’un le connaît, changez-le et prévenez-nous à {{email}}.

## 2. Votre chambre

L’application commande la chambre où vous séjournez, de l’arrivée au départ. Toute personne à qui vous donnez votre code d’association peut en faire autant.
`,
  TERMS_OF_SERVICE_DETAIL_2: `
## 3. Commandes et demandes

- Une commande vous engage dès que l’hôtel l’a confirmée.
- Les prix comprennent taxes et service ; ils s’ajoutent à la note de votre chambre si vous ne payez pas aussitôt.
- L’annulation est gratuite tant que l’hôtel n’a pas commencé la préparation.

## 4. Ce que nous ne pouvons promettre

Nous faisons tout pour que l’application fonctionne. Si elle s’arrête, la réception vous aide jour et nuit.
`,
  TERMS_OF_SERVICE_DETAIL_3: `
## 5. Modifications

Nous vous prévenons dans l’application avant que de nouvelles conditions s’appliquent. Si elles ne vous conviennent pas, vous pouvez supprimer votre compte depuis votre profil.

Une question ? Écrivez à {{email}}.`,
  TERMS_OF_SERVICE_DETAIL_4: `Ces conditions s’appliquent aux séjours que vous réservez ou préparez avec l’application de {{brand}}.

## 1. Arrivée et départ

Votre chambre est prête dès 15 h et reste à vous jusqu’à 11 h le jour du départ.

## 2. Enregistrement dans l’application

Saisissez les noms tels qu’ils figurent sur le passeport. La réception peut demander à le voir.

## 3. Caution

Nous réservons un montant sur votre carte pour les extras. Ce que vous n’utilisez pas est libéré au départ ; votre banque peut mettre quelques jours à l’afficher.

## 4. Annulation

Sauf mention contraire de votre tarif, vous pouvez annuler sans frais jusqu’à 18 h la veille de l’arrivée.`,
  PRIVACY_POLICY_DETAIL: `{{company}} prend soin de vos données comme de vous : avec attention, et pas plus longtemps que nécessaire.

## 1. Ce que nous gardons

- Votre nom, votre adresse e-mail et votre téléphone, pour savoir qui accueillir.
- Vos séjours, demandes et commandes, pour les mener à bien.
- Votre langue et vos préférences, pour ne pas vous les demander deux fois.
`,
  PRIVACY_POLICY_DETAIL_2: `
## 2. Qui les voit

L’hôtel où vous séjournez et ceux qui travaillent pour lui. Nous ne vendons vos données à personne.

## 3. Combien de temps

Nous effaçons ce qui concerne un séjour trois ans après, et ce qui concerne une note dès que la loi le permet.
`,
  PRIVACY_POLICY_DETAIL_3: `
## 4. Vos droits

Vous pouvez à tout moment consulter, corriger et effacer vos données : un bouton de votre profil le permet, ou écrivez à {{email}}.

Pour en savoir plus : {{privacy_policy_url}}`,
  PRIVACY_POLICY_DETAIL_4: `Voici ce que {{brand}} garde à votre sujet, pourquoi et combien de temps. Si un point n’est pas clair, écrivez à {{email}}.`,
  TABLE_POLICY: `| Quoi | Pourquoi | Durée |
|---|---|---|
| Nom, e-mail, téléphone | Savoir qui vous êtes | Jusqu’à la suppression du compte |
| Passeport | La loi l’exige | Jusqu’au départ |
| Séjours et demandes | Les mener à bien | 3 ans |
| Notes | La loi l’exige | 10 ans |`,
  PRIVACY_POLICY_DETAIL_5: 'Dernière modification : 1er janvier 2027.',
};
