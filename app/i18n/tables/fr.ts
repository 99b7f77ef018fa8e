/*
 * Holds the French texts of the interface, under the catalogue's keys and grouped by feature. The
 * table may be partial: a key can be left out without a compile error, and some groups have no
 * entries at all. A brand's overlay can carry another text for the same key, as it does for
 * `LOBBY_HEADER`. Several entries are only pieces of a sentence that a screen puts together, so
 * their spaces, case and punctuation count as much as their words.
 */
import type { PartialTable } from './types';

/**
 * Placeholders come in several forms, `{{count}}`, `{X}` and `<hname>`, and have to stay exactly
 * as written, since they are replaced by name. Entries that count hold one text per plural form:
 * with 3, the `other` form of `DAYS` reads "Il y a 3 jours", while zero takes the singular noun.
 * The space at the end of "Touchez " or "Associé à " keeps the next piece apart.
 * `LANGUAGE_NOT_AVAILABLE` is in small letters and `PAGE_NOT_SUPPORT_LANGUAGE` has no full stop
 * because the notice adds capitals and the stop itself; adding one here would show it twice.
 */
export const fr: PartialTable = {
  // Sign-in, sign-up and profile fields
  LOGIN_SCREEN_TITLE_TEXT_1: 'Connectez-vous avec votre',
  LOGIN_SCREEN_TITLE_TEXT_2: 'réseau social ou votre e-mail',
  CONTINUE_WITH_FACEBOOK: 'CONTINUER AVEC FACEBOOK',
  CONTINUE_WITH_LINE: 'CONTINUER AVEC LINE',
  LOGIN: 'Se connecter',
  CONTINUE_WITH_EMAIL: 'CONTINUER PAR E-MAIL',
  LOGIN_SCREEN_TERMS_TEXT_1: 'En vous inscrivant, vous acceptez nos',
  LOG_IN: 'Connexion',
  LOG_IN_NOW: 'Se connecter',
  RESET_PASSWORD: 'Réinitialiser le mot de passe',
  ACCOUNT_ALREADY_EXIST: 'Ce compte existe déjà',
  ACCOUNT_ALREADY_REGISTERED:
    'Bonne nouvelle : vous êtes déjà membre DISCOVERY. Connectez-vous avec votre compte DISCOVERY, ou réinitialisez votre mot de passe si vous l’avez oublié.',
  NOT_YOUR_CORRECT_EMAIL: 'Ce n’est pas votre adresse e-mail ?',
  CREATE_NEW_ACCOUNT: 'Créer un compte',
  TOS: 'Conditions d’utilisation',
  PRIVACY_POLICY: 'Politique de confidentialité',
  DONT_HAVE: 'Vous n’avez pas encore de compte ?',
  FIELDS_REQUIRED:
    'Tous les champs sont obligatoires. Votre e-mail et votre numéro de téléphone ne sont jamais affichés ni partagés.',
  FIELDS_UPDATE_REQUIRED:
    'Tous les champs sont obligatoires pour mettre à jour votre profil. Votre e-mail et votre numéro de téléphone ne sont jamais affichés ni partagés.',
  FIRST: 'PRÉNOM',
  LAST_NAME: 'NOM',
  FIRSTNAME: 'PRÉNOM',
  SURNAME: 'NOM',
  CITY: 'Ville',
  COUNTRY: 'Pays',
  STATE: 'État',
  PHONE: 'Numéro de portable',
  PREFERRED_LANGUAGE: 'LANGUE PRÉFÉRÉE',
  PREFERRED_LANGUAGE_DESCRIPTION: 'Votre langue préférée pour la messagerie',
  EMAIL: 'E-MAIL',
  PASSWORD: 'MOT DE PASSE',
  CONFIRM_PASSWORD: 'CONFIRMER LE MOT DE PASSE',
  UPLOAD_PICTURE_TEXT: 'Ajoutez une photo ou choisissez un avatar, pour que nos hôtels sachent qui accueillir.',
  SELECT_AVATAR: 'Choisir un avatar',
  UPLOAD_PICTURE: 'Ajouter une photo',
  EMAIL_LOG_IN: 'Connexion par e-mail',
  CANCEL: 'Annuler',

  // Travel search and password reset
  SEARCH: 'Rechercher ',
  SKIP: 'Passer',
  FORGOT_PASSWORD: 'Mot de passe oublié ?',
  FORGOT_PASSWORD_TEXT: 'Saisissez votre adresse e-mail : nous vous enverrons un nouvel e-mail de vérification.',
  SUBMIT: 'ENVOYER',

  // Avatars, profile and pairing
  AVATAR_TITLE: 'Choisissez votre avatar',
  MALE_AVATAR: 'Avatars masculins',
  FEMALE_AVATAR: 'Avatars féminins',
  SELECT: 'CHOISIR',
  PROFILE: 'Profil',
  EDIT_PROFILE: 'Modifier le profil',
  SIGN_OUT: 'Se déconnecter',
  MESSAGING: 'Messagerie',
  LOGIN_ERROR: 'E-mail ou mot de passe incorrect, ou connexion Internet indisponible',
  NON_VERIFIED_USER_LOGIN_ERROR: 'Veuillez vérifier votre adresse e-mail avant de vous connecter',
  NO_INTERNET: 'Pas de connexion Internet',
  SIGN_UP: 'S’inscrire',
  UPDATE_USER: 'METTRE À JOUR',
  PAIRED_TO: 'Associé à ',
  PAIRING_CODE: 'CODE D’ASSOCIATION',
  PAIR_YOUR_OWN_DEVICE: 'ASSOCIER VOTRE APPAREIL',
  PAIRING_INFORMATION: 'Chambre associée',
  CURRENTLY_NOT_PAIRED: 'Aucune chambre associée',
  BASIC_INFORMATION: 'Informations générales',
  PULL_TO_REFRESH: 'Tirez vers le bas pour actualiser',
  VERIFIED: 'Vérifié',
  NOT_VERIFIED: 'Non vérifié',

  // Express checkout, bill and messages
  CONFIRM: 'Confirmer',
  EXPRESS_CHECKOUT: 'Départ express',
  FOLIO_PLEASE_WAIT:
    'Merci de patienter... Cela peut prendre un instant. La durée de chargement dépend du nombre de vos transactions.',
  AMOUNT: 'Montant',
  ROOM: 'Chambre',
  YES: 'Oui',
  MESSAGE_FOOTER: 'Posez vos questions avant ou pendant votre séjour.',
  MESSAGE_CLICK: 'pour écrire à nos hôtels partenaires.',
  MESSAGE_FOOTER_GLOBAL: 'Écrivez à notre centrale de réservation avec le lien ci-dessous',
  CLICK: 'Touchez ',

  // Partner hotels, room pairing, concierge and brand
  SEARCH_HOTEL: 'Rechercher par nom d’hôtel',
  FILTER: 'Filtrer',
  HOTEL_PARTNERS: 'HÔTELS ET RESORTS',
  HOTEL_PARTNERS_SORRY:
    'Désolés, aucun hôtel partenaire ne correspond à votre recherche. Essayez un autre nom, pays ou région.',
  PAIR_TO_ROOM: 'Associer ma chambre',
  PAIR_TEXT_1:
    'Saisissez votre code d’association mobile. Si vous n’avez pas reçu de code, adressez-vous à la réception.',
  PAIR_CONNECT: 'Associer la chambre',
  EXPLORE: 'Explorer',
  MY_STAY: 'Mon séjour',
  BOOK_NOW: 'Réserver',
  FOLIO_PLEASE_CONNECT: 'Associez votre chambre pour consulter votre note.',
  WE_HAVE_DETECTED: 'Nous avons détecté votre position. Êtes-vous à proximité ?',
  MORE: 'Plus',
  TALVEN_CHAT_WELCOME: 'Nous sommes à votre écoute',
  TALVEN_CHAT_NEARBY: 'Vous êtes tout près de chez nous',
  TALVEN_CHAT_ASSIST: 'Comment pouvons-nous vous aider ?',
  TALVEN_CHAT_SELECT_TO_START: 'Choisissez un hôtel pour commencer à discuter',
  UPDATE_PROFILE: 'Mettre à jour le profil',
  SEE_ALL: 'Tout voir >>',
  GUEST: 'Client',
  CONFIRM_DISCONNECT: 'Dissocier la chambre',
  DISCONNECT_CONFIRM:
    'Votre appareil ne pourra plus commander les équipements de la chambre. Dissocier la chambre ne met pas fin à votre séjour et n’efface pas vos conversations avec l’hôtel.',
  AT: 'à l’hôtel',
  ARE_YOU_SURE: 'Voulez-vous vraiment dissocier votre appareil de la chambre',
  NOT_PAIRED: 'Non associé',
  PLEASE_CONFIRM_EMAIL: 'Veuillez confirmer votre adresse e-mail.',
  LANGUAGE: 'Langue',
  CHECKOUT: 'Départ',
  DISCONNECT_FROM_ROOM: 'Dissocier la chambre',
  RESENT_EMAIL: 'Nous vous avons envoyé un nouvel e-mail. Consultez votre boîte de réception.',
  RESENT_EMAIL_ERROR: 'L’e-mail n’a pas pu être envoyé. Veuillez réessayer.',
  RESENT_EMAIL_TITLE: 'Renvoyer l’e-mail',

  // TV remote
  TV_POWER: 'Marche / arrêt TV',
  INPUT: 'Entrée',
  MOVIES: 'Films',
  BACK: 'Retour',
  CONTROLS: 'Commandes',
  CHANNELS: 'Chaînes',
  LAST: 'Précédente',

  // Room, hotel, flight and activity search
  PASSWORD_ERROR: 'Les deux mots de passe sont différents. Veuillez réessayer.',
  SEARCH_ROOM: 'Rechercher une chambre',
  SEARCH_LOCATION: 'Rechercher un lieu',
  CHECK_IN: 'Arrivée',
  CHECK_OUT: 'Départ',
  ROOMS: 'Chambres',
  SELECT_COUNTRY: 'Choisir un pays',
  EMAIL_SIGN_UP: 'Inscription par e-mail',
  SELECT_STATE: 'Choisir un État',
  OR: 'Ou',
  WELCOME: 'Bienvenue',
  HOTEL: 'Hôtel',
  CHECK_GPS_AND_PULL: 'Vérifiez que la localisation est activée, puis tirez vers le bas pour actualiser.',
  SEE_RESULTS: 'Voir les résultats',

  // Time since a message
  DAYS: { one: 'Il y a 1 jour', zero: 'Il y a 0 jour', other: 'Il y a {{count}} jours' },
  HOURS: { one: 'Il y a 1 heure', zero: 'Il y a 0 heure', other: 'Il y a {{count}} heures' },
  MINUTES: { one: 'Il y a 1 minute', zero: 'Il y a 0 minute', other: 'Il y a {{count}} minutes' },
  SECONDS: { one: 'Il y a 1 seconde', zero: 'Il y a 0 seconde', other: 'Il y a {{count}} secondes' },
  LESS_THAN_SECONDS: 'Il y a moins d’une seconde',

  // Results of sign-up and profile changes, leaving the app, partner hotels
  SIGN_UP_FAILED: 'Votre compte n’a pas pu être créé. Veuillez réessayer.',
  SIGN_UP_SUCCESS: 'Votre compte a été créé.',
  PLEASE_CONFIRM_YOUR_EMAIL: 'Confirmez votre adresse e-mail avec le lien que nous venons de vous envoyer.',
  UPDATE_USER_FAILED: 'Votre profil n’a pas pu être mis à jour. Veuillez réessayer.',
  SUCCESS: 'C’est fait',
  UPDATE_USER_SUCCESS: 'Votre profil a été mis à jour.',
  WE_ARE_SORRY_BUT_SOMETHING: 'Désolés, une erreur est survenue',
  VERIFY_EMAIL: 'Vous devez vérifier votre adresse e-mail ?',
  REQUEST_VERIFY: 'Demander la vérification',
  SIGN_UP_WELCOME: 'Bienvenue chez ',
  EXIT: 'Quitter',
  EXIT_DETAIL: 'Voulez-vous vraiment quitter l’application ?',
  SEARCH_HOTEL_PARTNERS: 'Rechercher un hôtel partenaire',
  ALL_CHANNELS: 'TOUTES LES CHAÎNES',
  MUTE: 'Muet',
  UNMUTE: 'Rétablir le son',
  DIGITS: 'Chiffres',
  SEARCH_PARTHER_HOTELS: 'Trouver un hôtel',
  SEARCH_PARTNER_HOTEL_POPUP: 'RECHERCHEZ UN HÔTEL PARTENAIRE PAR NOM, PAYS OU RÉGION',
  WHAT_CONTACT_INFO: 'Comment pouvons-nous vous joindre ?',

  // What the legal texts are filled with

  // Pairing results, app upgrade, offline devices
  CHANNEL_FILTER: 'Filtrer les chaînes',
  PAIRING_INVALID_NAME:
    'Ce nom ne correspond pas à la réservation de cette chambre. Vérifiez-le ou adressez-vous à la réception.',
  PAIRED_SUCCESS_PUSH_TITLE: 'Chambre associée',
  PAIRED_SUCCESS_PUSH_DESC: 'Votre appareil est maintenant associé à <hname> <rnumber>',
  UNPAIRED_SUCCESS_PUSH_TITLE: 'Chambre dissociée',
  UNPAIRED_SUCCESS_PUSH_DESC: 'Votre appareil n’est plus associé à la chambre <rnumber> <hname>',
  PAIRING_EMPTY_ERROR: 'Code d’association ou jeton d’accès non valide',
  PAIRING_ALREADY_PAIRED_ERROR: 'Cette chambre est déjà associée à votre appareil.',
  SELECT_DATE: 'Choisir une date',
  PLEASE_CHECK_YOUR_EMAIL: 'Veuillez vérifier votre e-mail.',
  UPGRADE_TEXT: 'Votre version de l’application est trop ancienne. Veuillez la mettre à jour pour continuer',
  CONFIRM_UPGRADE: 'Mettre à jour',
  GO_TO_STORE: 'Ouvrir le store',
  DEVICE_OFFLINE: 'Appareil hors ligne',
  DEVICE_OFFLINE_DETAIL: 'Cet appareil est hors ligne. Vérifiez sa connexion Internet et réessayez.',
  ROOM_OUT_OF_REACH: 'Votre chambre est injoignable pour le moment. Réessayez dans un instant.',
  ERROR_UNVERIFIED_PAIR: 'Vérifiez votre adresse e-mail avant d’associer votre chambre.',
  ERROR_ANONYMOUS_PAIR: 'Connectez-vous à votre compte avant d’associer votre chambre.',
  ERROR_ANONYMOUS_FIXED_DEVICE_PAIR:
    'Cet appareil n’est pas encore prêt. Adressez-vous à la réception, nous vous aiderons avec plaisir.\n\nNous vous souhaitons une excellente journée !',
  DEVICE: 'Appareil',
  SELECT_DEVICE: 'Choisissez l’appareil de la chambre que vous souhaitez commander.',

  // Basket and ordering
  EDIT: 'Modifier',
  EDIT_DETAILS: 'Modifier les informations',
  DELETE: 'Supprimer',
  DONE: 'Terminé',
  ADD: 'Ajouter',
  REQUIRED: 'Obligatoire',
  PREVIOUS_MENU: 'Menu précédent',
  THANK_YOU: 'Merci',
  ERROR: 'Erreur',
  WARNING: 'Attention',

  // Setting up and managing in-room devices
  ROOM_TYPE: 'Type de chambre',
  ROOM_NUMBER: 'Numéro de chambre',
  NEXT: 'SUIVANT',
  SELECT_ROOM: 'Choisir une chambre',
  SELECT_BIRTHDAY: 'Votre date de naissance',
  PLEASE_PAIR_TO_THE_ROOM: 'Associez votre chambre pour passer une commande.',
  PLEASE_SIGN_IN: 'Connectez-vous pour passer une commande.',

  // Requests, order limits and password rules
  PLEASE_PAIR_TO_THE_ROOM_TO_SEND_REQUEST: 'Associez votre chambre pour envoyer une demande.',
  PLEASE_SIGN_IN_BEFORE_MAKE_A_REQUEST: 'Connectez-vous avant de faire une demande.',
  SORRY: 'Désolés',
  PASSWORD_CONTAIN_LOWER_CASE: '**le mot de passe doit contenir une lettre minuscule',
  PASSWORD_CONTAIN_UPPER_CASE: '**le mot de passe doit contenir une lettre majuscule',
  PASSWORD_CONTAIN_NUMBER: '**le mot de passe doit contenir un chiffre',
  PASSWORD_CHARACTER: '**le mot de passe doit contenir au moins 8 caractères',
  PASSWORD_SPECIAL_CHARACTER: '**le mot de passe doit contenir un caractère spécial',
  PASSWORD_CONTAIN_SPECIAL_CHARACTER: '**le mot de passe doit contenir un caractère spécial',
  PASSWORD_CAN_NOT_BLANK: 'Veuillez saisir un mot de passe',
  PASSWORD_HINT: 'Au moins 8 caractères, dont une majuscule et un chiffre',
  PASSWORD_RULES: 'Règles du mot de passe',
  PLEASE_FILL_REQUIRED_VALUE: 'Veuillez remplir les champs obligatoires.',

  // Lobby and spa booking
  LOBBY_HEADER: 'À propos de Talven',
  SOMETHING_WENT_WRONG: 'Une erreur est survenue,\nvérifiez votre connexion Internet et réessayez',
  SOMETHING_WRONG: 'Une erreur est survenue, veuillez réessayer.',
  SESSION_TIMEOUT: 'Session expirée',

  // About this device
  ABOUT: 'À propos',
  APP_VERSION: 'Version de l’application',

  // Appointments, live chat and language
  ERROR_REQUEST: 'Votre demande n’a pas pu être envoyée. Veuillez réessayer.',
  GO_BACK: 'Retour',
  LIVE_CHAT: 'Discussion en direct',
  FULFILLMENT: 'Suivi des demandes',
  SELECT_LANGUAGE: 'Choisir la langue',
  SELECT_AN_ITEM: 'Choisissez un élément',

  // Mobile key and email verification
  MOBILE_KEY: 'Clé mobile',
  ALERT: 'Alerte',
  CLOSE: 'Fermer',
  PLEASE_CALL_FRONT_DESK: 'Appelez la réception, nous vous aiderons avec plaisir.',
  CHECK_EMAIL_VERIFICATION: 'Consultez votre boîte de réception : l’e-mail de vérification vous y attend.',
  DONT_REMEMBER: 'Mot de passe oublié ?',
  CLICK_HERE: 'Réinitialisez-le ici',

  // Offers, cards, phone verification and account
  WOULD_YOU_LIKE_TO_RECEIVE_OFFER: 'Offres et annonces',
  WOULD_YOU_LIKE_TO_SUBSCRIBE: 'S’abonner à notre newsletter',
  HOMETOWN: 'Ville d’origine',
  ADDITIONAL_INFORMATION: 'Informations complémentaires',
  VERIFY_NOW: 'Vérifier',
  ADD_NOW: 'Ajouter',
  NEED_PHONE_NUMBER: 'Pour utiliser certaines fonctions, nous devons vérifier votre numéro de téléphone.',
  NEED_CODE: 'Saisissez le code que nous venons d’envoyer sur votre téléphone.',
  OTP_SUCCESS_PROFILE_UPDATED: 'Merci. Votre numéro est vérifié et votre profil est à jour.',
  PHONE_NUMBER: 'Numéro de téléphone',
  VERIFY_TXT: 'Vérifier',
  WE_UNABLE_PROCESS: 'Votre demande n’a pas pu être traitée.',
  TYR_AGAIN_TXT: 'Réessayer',
  RESEND_CODE: 'Renvoyer le code',
  PHONE_NUMBER_INVALID_TXT: 'Ce numéro de téléphone n’est pas valide.',
  HISTORY: 'Historique',
  ACCOUNT_INFO: 'Informations du compte',

  // Room controls and quick help
  TEMPERATURE: 'Température',
  TV_REMOTE: 'Télécommande TV',
  LIGHTING: 'Éclairage',
  ROOM_CONTROLS: 'Commandes de la chambre',
  PAIRED_ACCOUNTS: 'Comptes associés',
  THERE_IS_NO_PERSON: 'Aucun autre compte n’est associé à cette chambre.',

  // Clock screen, lost device and shopping
  EMAIL_VERIFICATION: 'Vérification de l’e-mail',
  PLEASE_ENTER_THREE: 'Saisissez au moins 3 caractères',
  NO_RESULTS_FOUND: 'Aucun résultat',
  SOMETHING_WENT_WRONG_ONE: 'Une erreur est survenue, vérifiez votre',
  SOMETHING_WENT_WRONG_TWO: 'connexion Internet et réessayez',
  IF_VERIFIED_EMAIL: 'si vous avez déjà vérifié votre e-mail, ',
  IF_VERIFIED_EMAIL_CLICK_HERE: 'touchez ici',
  YOU_HAVE_NOT_VERIFIED: 'Votre adresse e-mail n’est pas encore vérifiée.',
  LOADING_HOTEL: 'Chargement de votre hôtel...',
  SLIDE_THE_DIAL: 'Faites glisser le cadran ou touchez les flèches pour régler la température de la chambre',
  SLIDE_THE_DIAL_2: 'Faites glisser le cadran pour choisir votre température idéale',
  PLEASE_FILL_OUT_REQUIRED: 'Veuillez remplir tous les champs obligatoires',
  DISMISS: 'Fermer',
  NEW_MESSAGE_ALERT: 'Vous avez un nouveau message',
  ACCOUNT_VERIFICATION: 'Vérification du compte',
  PLEASE_CHECK: 'Consultez ',
  FOR_VERIFICATION_INSTRUCTION: 'vous y trouverez un e-mail avec les instructions de vérification. \n',
  CHECK_SPAM_IF_NOT_GET_EMAIL: 'Si vous ne voyez pas l’e-mail,\nregardez dans vos courriers indésirables.',
  ONCE_VERIFIED: 'Une fois votre e-mail vérifié, ',

  // Landing slides, new password and screen orientation
  NEW_PROMO1_HEADER: 'Avant votre arrivée',
  NEW_PROMO1_TEXT:
    'Un transfert depuis l’aéroport, un repas dans votre chambre ou une surprise pour un être cher : dites-le à l’hôtel et tout sera prêt à votre arrivée.',
  NEW_PROMO2_HEADER: 'Discussion en direct',
  NEW_PROMO2_TEXT:
    'Discutez avec l’hôtel dans votre langue, quand vous le souhaitez. La traduction instantanée s’occupe du reste.',
  NEW_PROMO3_HEADER: 'Offres spéciales',
  NEW_PROMO3_TEXT: 'Découvrez les forfaits, remises et offres de l’hôtel avant même votre arrivée.',
  NEW_PASSWORD: 'NOUVEAU MOT DE PASSE',
  CONFIRM_NEW_PASSWORD: 'RÉPÉTER LE NOUVEAU MOT DE PASSE',
  TO_UPDATE_ENTER_IN_A_NEW_PASSWORD: 'Pour changer de mot de passe, saisissez-en un nouveau.',
  SEARCH_PREFERED_LANGUAGE: 'Choisissez votre langue écrite préférée',

  // Order history and preferences
  NEED_GENERAL_HELP: 'Besoin d’aide ?\nDiscutez en direct avec notre équipe',
  CHAT_NOW: 'Discuter',
  TITLE: 'CIVILITÉ',
  EMAIL_PREFERENCES: 'Préférences e-mail',
  BIRTHDAY: 'Date de naissance',
  ADDRESS: 'Adresse',
  RESIDENCE: 'Résidence',
  NATIONALITY: 'Nationalité',
  ROOM_PREFERENCES: 'Préférences de chambre',
  ROOM_TEMPERATURE: 'Température de la chambre',
  CUISINES_PREFERENCES: 'Préférences culinaires',
  EXPERIENCES_PREFERENCES: 'Activités préférées',
  PERSONALIZE_STAY: 'Personnalisez votre séjour',
  SPECIAL_BIRTHDAY: 'Indiquez-la et recevez des offres',
  OPTIONAL: 'Facultatif',
  SAVE: 'Enregistrer',
  OFFER_SPECIAL: 'Offres et annonces spéciales',
  SUBSCRIBE_NEWS: 'S’abonner à notre newsletter',
  SUBSCRIBE_OFFER: 'Recevoir les offres de nos partenaires',
  NO_PREFERENCES: 'Sans préférence',
  EXTRAS: 'Plus',
  WAKEUP: 'Allumer',

  // Temperature unit, express checkout results and address
  SET_TO: 'Réglé sur',
  DISPLAY_TYPE: 'Unité d’affichage',
  STATE_PROVINCE: 'État / Province',
  POSTAL_CODE: 'Code postal',
  ACCESSIBLE_ROOM: 'Chambre accessible',
  SELECT_OPTION: 'Choisissez une option',

  // Loyalty sign-in
  LOGIN_SCREEN_TITLE_DEZ_1: 'Connectez-vous pour profiter de toutes les fonctions',
  DISCOVERY_LOG_IN: 'Connexion DISCOVERY',
  DID_NOT_GET_THE_EMAIL: 'Vous n’avez pas reçu l’e-mail ?',
  RESEND_EMAIL: 'Renvoyer l’e-mail',
  TO_RESET_PASSWORD: 'vous y trouverez un lien pour réinitialiser votre mot de passe.',
  OR_CLICK_LINK: 'Vous pouvez aussi utiliser le lien ci-dessous.',
  BACK_TO_LOGIN: 'Retour à la connexion',
  CHAT: 'Discuter',
  PLEASE_PAIR: 'Associer ma chambre',
  SIGN_IN_NOW: 'Se connecter',
  CONTINUE_AS_GUEST: 'Continuer en tant qu’invité',
  BYPASS_TAKING_LONGER: 'Cela prend un peu plus de temps que d’habitude. Merci de votre patience.',
  HAVE_READ_AND_ACCEPT: 'J’ai lu et j’accepte',
  PRIVACY_STATEMENT: 'Déclaration de confidentialité',

  // Password reset, mobile key, residence and TV lift
  RESET: 'Réinitialiser',
  RESET_PASSWORD_TEXT:
    'Saisissez votre adresse e-mail : nous vous enverrons un lien pour réinitialiser votre mot de passe.',
  SLIDE_THE_DIAL_HIDE_ARROW: 'Faites glisser le cadran pour régler la température de la chambre',
  THANK_YOU_TV_LIFT: 'Merci de votre patience, le lift TV se déplace pendant 20 secondes',
  PLEASE_SELECT_OPTIONS_BELOW: 'Choisissez une option',
  PAIR_TO_RESIDENCE: 'Associer la résidence',
  DONT_PAIR_TO_ANY_ROOM: 'N’associer aucune chambre',
  PLEASE_SELECT_ROOM_BELOW: 'Choisissez une chambre ci-dessous.',
  ACCEPT: 'Accepter',
  REJECT: 'Refuser',
  TV_LIFT: 'Lift TV',
  LANGUAGE_NOT_AVAILABLE: 'langue non disponible',
  PAGE_NOT_SUPPORT_LANGUAGE: 'cette page n’est pas disponible dans votre langue préférée',

  // Shared by several features
  BEGINS_AT: 'À partir de',
  CONTINUE: 'Continuer',
  DELETE_ACCOUNT: 'Supprimer le compte',

  // Permissions
  CAMERA_PERMISSION: 'Accès à l’appareil photo',
  CAMERA_PERMISSION_DETAIL:
    'Pour prendre des photos, autorisez l’accès à l’appareil photo dans les réglages de votre appareil.',
  GALLERY_PERMISSION: 'Accès aux photos',
  GALLERY_PERMISSION_DETAIL:
    'Pour choisir une photo, autorisez l’accès à vos photos dans les réglages de votre appareil.',
  MEDIA_PERMISSION: 'Accès aux photos',
  MEDIA_PERMISSION_DETAIL:
    'Pour choisir une photo, autorisez l’accès à vos photos dans les réglages de votre appareil.',

  // Change of language
  CONFIRMATION_CHANGE_LANGUAGE: 'L’application doit se fermer pour passer à cette langue. Rouvrez-la ensuite.',
  RESTART_REQUIRED: 'Redémarrage nécessaire',

  // Presentation
  APPLY: 'Appliquer',

  // Forms and legal pages
  CANNOT_OPEN_THE_PAGE: 'Cette page n’a pas pu être ouverte.',
  CLEAR: 'Effacer',
  INVALID_EMAIL: 'Veuillez saisir une adresse e-mail valide.',
  SELECT_FROM_CAMERA: 'Prendre une photo',
  SELECT_FROM_GALLERY: 'Choisir dans la galerie',

  // Hotel and destination search
  EXPLORE_DESTINATIONS: 'Explorer les destinations',
  FIND_HOTEL: 'Trouver un hôtel',
  HOTELS_IN: 'Hôtels :',
  HOTELS_NEARBY_LOCATION: 'Hôtels à proximité',
  MANAGE_MY_BOOKING: 'Gérer ma réservation',
  PREVIOUS_LIST: 'Retour',
  RETRY: 'Réessayer',
  SEARCH_BY_COUNTRY: 'Rechercher par pays',
  SEARCH_CITY: 'Rechercher une ville',
  SEARCH_FOR_DESTINATION: 'Rechercher une destination ou un hôtel',
  SEARCH_NEAR_ME: 'Rechercher à proximité',
  TURN_ON_LOCATION_SETTING:
    'Pour voir les hôtels à proximité, autorisez la localisation dans les réglages de votre appareil.',

  // Sign-in
  CONTINUE_WITH_APPLE: 'CONTINUER AVEC APPLE',
  EMAIL_USERNAME: 'E-mail / identifiant',
  EXPLORE_VISITOR: 'Découvrir sans compte',
  STAFF_SESSION_EXPIRED_TEXT: 'Votre session du personnel a expiré après {X} jour(s). Veuillez vous reconnecter.',
  SYMBOL_AND: 'et',
  TIMEOUT_DETAIL_WITH_APPLE: 'La connexion avec Apple a pris trop de temps. Veuillez réessayer.',
  TOO_MANY_REQUEST: 'Trop de tentatives. Patientez un instant, puis réessayez.',

  // Room pairing
  GIVE_THIS_PAIRING_CODE: 'Remettez ce code d’association au client',
  INPUTS: 'ENTRÉES',
  PLEASE_CHECKIN_THIS_ROOM:
    'Cette chambre n’a pas encore de code d’association. Enregistrez d’abord l’arrivée du client.',
  PREVIOUS: 'Précédent',

  // Room control
  ADD_TO_SIRI: 'Ajouter à Siri',
  BEDROOM: 'Chambre',
  CONNECTING_AUDIO_CONTROLS: 'Connexion aux commandes audio',
  CURTAIN: 'Rideaux',
  CURTAIN_CLOSE: 'Fermé',
  CURTAIN_OPEN: 'Ouvert',
  ECO: 'Éco',
  FAN: 'Ventilateur',
  FAN_OFF: 'Arrêt',
  FAN_ON: 'Marche',
  LIVING_ROOM: 'Salon',
  NEED_HELP: 'Besoin d’aide ?',
  OFF: 'Éteint',
  ON: 'Allumé',
  POWER: 'Marche / arrêt',
  REMOTE_CONTROL: 'Télécommande',
  SMART_WINDOWS: 'Fenêtres intelligentes',
  SMART_WINDOWS_CLEAR: 'Clair',
  SMART_WINDOWS_DESCRIPTION_1: 'Choisissez la teinte de vos fenêtres',
  SMART_WINDOWS_DESCRIPTION_2:
    'Le mode Automatique adapte la teinte à la lumière. Choisissez Manuel pour la régler à votre goût. Le changement prend quelques minutes.',
  SMART_WINDOWS_INTELLIGENCE: 'Automatique',
  SMART_WINDOWS_LIGHT: 'Léger',
  SMART_WINDOWS_MANUAL: 'Manuel',
  SMART_WINDOWS_MEDIUM: 'Moyen',
  SMART_WINDOWS_POPUP: 'Vos fenêtres changent de teinte. Cela prend quelques minutes.',
  VOLUME_CONTROLS: 'Réglage du volume',

  // TV remotes
  AUDIO_ZONE: 'Zone audio',
  INFO: 'Infos',
  PREV: 'Préc.',
  TV_HOME: 'Accueil',

  // Guest requests

  // Chat and staff groups

  // In-room device
  INVALID_QR: 'Ce code QR n’a pas pu être lu.',
  PLEASE_TRY_AGAIN: 'Veuillez réessayer.',
  SCAN: 'Scanner',

  // Shop and checkout

  // Spa itinerary

  // Pre-check-in

  // Guest details and identity

  // Mobile keys, parking and access
  SETTINGS: 'Réglages',

  // Bill and express checkout

  // Profile
  DELETE_ACCOUNT_CONFIRM_TEXT: 'Oui, je veux supprimer mon compte',
  DELETE_ACCOUNT_DESCRIPTION:
    'Si vous supprimez votre compte, votre profil et votre historique sont effacés définitivement. Cette action est irréversible.',
  FEMALE: 'Femme',
  GENDER: 'Genre',
  IDENTITY_VERIFIED: 'Identité vérifiée',
  MALE: 'Homme',
  UNDEFINED: 'Je préfère ne pas répondre',
  VERIFY_IDENTITY: 'Identité non vérifiée',
  VIEW: 'Voir',

  // Loyalty and membership

  // Guest list of a trip or residence

  // Sign-up, staff sign-in and maintenance
  DONT_REMEMBER_YOUR_PIN: 'Code PIN oublié ?',
  EMAIL_CONTAIN_SPECIAL_CHARACTER: 'Veuillez saisir une adresse e-mail valide.',
  ENTER_DIGIT_PIN: 'Saisissez votre code PIN à {{digit}} chiffres',
  EXPLORE_MORE: 'Explorer',
  FIRST_NAME_CONTAIN_SPECIAL_CHARACTER: 'Veuillez saisir votre prénom sans caractères spéciaux.',
  JUST_ONE_MOMENT: 'Un instant',
  LAST_NAME_CONTAIN_SPECIAL_CHARACTER: 'Veuillez saisir votre nom sans caractères spéciaux.',
  LOGIN_SCREEN_MAINTENANCE_1: 'Nous revenons très vite',
  LOGIN_SCREEN_MAINTENANCE_2: 'Nous améliorons nos services. Vous pourrez vous reconnecter à partir du ',
  LOGIN_SCREEN_MAINTENANCE_3: 'Merci de votre patience.',
  PIN_CHECK_HERE: 'Obtenir de l’aide',
  PLEASE_SELECT_TITLE: 'Veuillez choisir une civilité.',
  PLEASE_WAIT_CREATING_ACCOUNT: 'Nous préparons votre compte.',
  RESET_PIN_INCORRECTLY:
    'Vous avez saisi trop de codes PIN incorrects. Demandez à votre responsable de le réinitialiser.',
  RESET_PIN_PLEASE_CONTACT: 'Demandez à votre responsable de réinitialiser votre code PIN.',
  STAFF_LOGIN: 'Connexion du personnel',
  TERMS_ERROR: 'Veuillez accepter les conditions pour continuer.',
  TERMS_ERROR_DEZ: 'Veuillez accepter les conditions pour continuer.',
  WRONG_PIN: 'Code PIN incorrect. Veuillez réessayer.',

  // This app's own, after those that all brands share
  PLEASE_SIGN_IN_AGAIN: 'Votre connexion a expiré. Veuillez vous reconnecter.',
  // Wheels for dates and times
  DAY: 'Jour',
  HOUR: 'Heure',
  MINUTE: 'Minute',
  MONTH: 'Mois',
  YEAR: 'Année',
  HALF_OF_DAY: 'Matin ou après-midi',
  PART_OF_DAY: 'Moment de la journée',

  // Links from outside
  LINK_WANTS_TO_ACT: 'Un lien vous a mené ici et demande à le faire immédiatement. Continuer ?',

  // The lobby without a network
  PAIRING_CODE_TO_COME: '(il s’affichera dès que l’hôtel sera joignable)',
};
