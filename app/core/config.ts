/** Settings arrive as EXPO_PUBLIC_… variables when the app is built; `sandbox/hotel.env` holds those of the hotel in this repo. */
const env = {
  appOf: process.env.EXPO_PUBLIC_APP_OF,
  backendUrl: process.env.EXPO_PUBLIC_BACKEND_URL,
  clientId: process.env.EXPO_PUBLIC_CLIENT_ID,
  clientSecret: process.env.EXPO_PUBLIC_CLIENT_SECRET,
  companyClientId: process.env.EXPO_PUBLIC_COMPANY_CLIENT_ID,
  companyClientSecret: process.env.EXPO_PUBLIC_COMPANY_CLIENT_SECRET,
  propertyClientUid: process.env.EXPO_PUBLIC_PROPERTY_CLIENT_UID,
  propertyClientSecret: process.env.EXPO_PUBLIC_PROPERTY_CLIENT_SECRET,
  pusherBeamsInstanceId: process.env.EXPO_PUBLIC_PUSHER_BEAMS_INSTANCE_ID,
  smoochAppId: process.env.EXPO_PUBLIC_SMOOCH_APP_ID,
  smoochIntegrationsAndroid: process.env.EXPO_PUBLIC_SMOOCH_INTEGRATIONS_ANDROID,
  smoochIntegrationsIos: process.env.EXPO_PUBLIC_SMOOCH_INTEGRATIONS_IOS,
  smoochBackendUrl: process.env.EXPO_PUBLIC_SMOOCH_BACKEND_URL,
  inquiryEmail: process.env.EXPO_PUBLIC_INQUIRY_EMAIL,
  appleAuthClientId: process.env.EXPO_PUBLIC_APPLE_AUTH_CLIENT_ID,
  appleAuthRedirectUrl: process.env.EXPO_PUBLIC_APPLE_AUTH_REDIRECT_URL,
  microsoftAuthRedirectUrlIos: process.env.EXPO_PUBLIC_MICROSOFT_AUTH_REDIRECT_URL_IOS,
  microsoftAuthRedirectUrlAndroid: process.env.EXPO_PUBLIC_MICROSOFT_AUTH_REDIRECT_URL_ANDROID,
  facebookGraphUrl: process.env.EXPO_PUBLIC_FACEBOOK_GRAPH_URL,
  microsoftAuthority: process.env.EXPO_PUBLIC_MICROSOFT_AUTHORITY,
  weatherKey: process.env.EXPO_PUBLIC_WEATHER_KEY,
  weatherUrl: process.env.EXPO_PUBLIC_WEATHER_URL,
  pictureHosts: process.env.EXPO_PUBLIC_PICTURE_HOSTS,
  staffAvatarUrl: process.env.EXPO_PUBLIC_STAFF_AVATAR_URL,
  webUrl: process.env.EXPO_PUBLIC_WEB_URL,
};

/** In a browser the hotel that serves the app also answers its requests. */
const ownOrigin = typeof location === 'undefined' ? 'http://localhost:4000' : location.origin;
const backendUrl = env.backendUrl || `${ownOrigin}/api/`;
const backendHost = backendUrl.split('/', 3).join('/');
/** A path is a place at the backend's own host. */
const chatUrl = env.smoochBackendUrl ?? '';

/** The same source makes the app of a "brand", of a "company", or of a single hotel, which is named by its number. */
const singleHotel = Number(env.appOf) || null;

/** What is fixed when an app is built; the presets of the backend decide the rest at run time. */
export const config = {
  brand: 'Solvera Hotels',
  backendUrl,
  /** The backend's own web pages. */
  webUrl: env.webUrl || backendUrl.replace(/\bapi\b/, 'app'),
  companyId: 5,
  brandId: 6,
  brandSinglePropertyId: singleHotel,
  enableSinglePropertyBrandApp: singleHotel !== null,
  enableCompanyApp: env.appOf === 'company',

  clientId: env.clientId ?? '',
  clientSecret: env.clientSecret ?? '',
  companyClientId: env.companyClientId ?? '',
  companyClientSecret: env.companyClientSecret ?? '',
  /** In-room devices sign in with these; a build for guests' phones leaves them empty. */
  propertyClientUid: env.propertyClientUid ?? '',
  propertyClientSecret: env.propertyClientSecret ?? '',
  pusherBeamsInstanceId: env.pusherBeamsInstanceId ?? '',
  smoochAppId: env.smoochAppId ?? '',
  smoochIntegrationsAndroid: env.smoochIntegrationsAndroid ?? '',
  smoochIntegrationsIos: env.smoochIntegrationsIos ?? '',
  /** Answers written questions where the hotel company names nobody else. */
  inquiryEmail: env.inquiryEmail ?? '',

  appleAuthClientId: env.appleAuthClientId ?? '',
  appleAuthRedirectUrl: env.appleAuthRedirectUrl ?? '',
  microsoftAuthRedirectUrlIos: env.microsoftAuthRedirectUrlIos ?? '',
  microsoftAuthRedirectUrlAndroid: env.microsoftAuthRedirectUrlAndroid ?? '',
  microsoftScopes: ['openid', 'profile', 'email', 'user.read', 'group.read.all'],
  microsoftAuthority: env.microsoftAuthority || 'https://login.microsoftonline.com',
  facebookGraphUrl: env.facebookGraphUrl || 'https://graph.facebook.com/',
  /** Where the guests' chat service answers. */
  smoochBackendUrl: chatUrl.startsWith('/') ? `${backendHost}${chatUrl}` : chatUrl,

  enableOpenKey: true,
  enableSiri: false,
  enableBrandChatIcon: true,
  pinnedCertificates: [] as string[],
  prefixPropertyLogin: '000-',
  prefixDeepLink: 'solvera://',
  systemToolbarGroup1: 'Light',
  systemToolbarGroup2: 'Dark',
  systemToolbarGroup3: 'Hidden',
  systemToolbarExploreScrollwheel: 'Light',

  /** Milliseconds that a worker waits for the outcome of a request it set off. */
  apiRequestTimeout: 30_000,
  locationRequestTimeout: 30_000,
  maximumGpsAge: 0,
  /** Seconds after which a stored position is asked for again. */
  locationCheckTimeStamp: 600,
  commitCount: 1554,

  weatherKey: env.weatherKey ?? '',
  weatherUrl: env.weatherUrl || 'https://api.openweathermap.org/data/2.5/find',
  /** Hosts whose pictures are resized on the fly. */
  pictureHosts: (env.pictureHosts ?? 'res.cloudinary.com').split(',').filter(Boolean),
  /** Stands for nobody in a list of staff; without one, the app's own default picture does. */
  staffAvatarUrl: env.staffAvatarUrl ?? '',

  /** Booking engines whose links a company's app completes before it opens them. */
  groupBookingHost: 'reservations.tremona.example',
  groupBookingSite: 'https://booking.tremona.example',
  synxisBookingHost: 'synxis.com',
  /** Serves the hotels' web stores, which get to know who the guest is. */
  webStoreHost: 'emenu.solvera.example',
  /** The brands' own booking sites; with the group's, they learn from a token who is signed in. */
  bookingHosts: ['booking.solvera.example', 'booking.pellaro.example', 'booking.tovra.example'],
  groupWebHost: 'www.tremona.example',
  /** Where members of the loyalty programme look after their accounts. */
  loyaltySite: 'https://www.example.com/discovery',
  /** Further sites that may learn it when the menu says that they are signed in to. */
  signedInHosts: ['talven.example'],
  /** Outside pages that the app's browser tidies up for a small screen, or leads back from. */
  pageHosts: {
    bookingEngine: 'engine.booking.example',
    resortBrand: 'www.resorts.example',
    hotelBrand: 'www.hotels.example',
    mossveld: 'www.mossveld.example',
    reddot: 'reddotpayment.com',
    cardPayment: ['windcave.com', 'demo.hotelkey.example'],
  },
};
