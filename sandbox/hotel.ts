/*
 * Puts the whole server together. openHotel creates the services, gathers them in one Hotel object
 * and hands that object to the routes, so that a page and an api route work on the same state. A
 * request enters through fetch, reaches the outer Hono app and goes on by its path to the api, the
 * chat service or one of the pages.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { accountMailRoutes, createMailLinks } from './account-mail';
import { accountRoutes } from './accounts';
import { type Changes, NO_CHANGES } from './data/brand';
import { createFrontDesk, type FrontDesk } from './front-desk';
import { chatService, createGuestChat, type GuestChat, guestChatRoutes } from './guest-chat';
import { wholeAddresses } from './http';
import { createHub, type Hub } from './hub/hub';
import { launchRoutes } from './launch';
import { loyaltyRoutes } from './loyalty';
import { memberRoutes } from './members';
import { accountPages } from './pages/accounts';
import { bookingPages } from './pages/booking';
import { guestChatPage } from './pages/guest-chats';
import { mailPage } from './pages/mail';
import { feePages } from './pages/membership';
import { pushPage } from './pages/push';
import { storePages } from './pages/store';
import { tabletPage } from './pages/tablets';
import { openPost, type Post } from './post';
import { presetRoutes } from './presets';
import { propertyRoutes } from './properties';
import { createPushes, type Pushes, pushRoutes } from './pushes';
import { requestRoutes } from './requests';
import { roomRoutes } from './rooms';
import { createSessions, type Sessions, sessionRoutes } from './sessions';
import { facePages, staffChatRoutes } from './staff-chat';
import { createTablets, type Tablets, tabletRoutes } from './tablets';
import { createTeamRooms, type TeamRooms } from './team-rooms';
import { createTroubles, type Troubles, troubleRoutes } from './troubles';
import { createUploads, type Uploads } from './uploads';
import { wallRoutes } from './wall';
import { weatherRoutes } from './weather';

/** A running hotel. It remembers what happens in memory only: each start is the first day. */
export interface Hotel {
  sessions: Sessions;
  hub: Hub;
  /** Those in its rooms. */
  tablets: Tablets;
  /** Mails and messages that it has sent. */
  post: Post;
  /** Its calls to phones and tablets. */
  pushes: Pushes;
  links: ReturnType<typeof createMailLinks>;
  /** What its company has changed in the app since. */
  changes: Changes;
  frontDesk: FrontDesk;
  guestChat: GuestChat;
  uploads: Uploads;
  /** Where its staff talk to one another. */
  teamRooms: TeamRooms;
  /** What goes wrong with its answers for now. */
  troubles: Troubles;
  /** Answers a request as the server does, also without one. */
  fetch: (request: Request) => Response | Promise<Response>;
}

export function openHotel(): Hotel {
  // Services that others are given come first: the tablets need the hub and the pushes, the team
  // rooms the sessions and the pushes.
  const sessions = createSessions();
  const hub = createHub();
  const troubles = createTroubles();
  // Comes in two halves: the uploads go into the hotel, their pages are mounted under /app below.
  const { uploads, pages: uploadPages } = createUploads();
  const pushes = createPushes();
  const hotel: Hotel = {
    sessions,
    hub,
    tablets: createTablets(hub, pushes),
    frontDesk: createFrontDesk(),
    uploads,
    post: openPost(),
    pushes,
    teamRooms: createTeamRooms(sessions, pushes),
    guestChat: createGuestChat(pushes),
    links: createMailLinks(),
    changes: NO_CHANGES,
    troubles,
    // Reads server only when called, which is why it may stand above that declaration. A call
    // before openHotel has got as far as creating server would throw.
    fetch: (request) => server.fetch(request),
  };

  const api = new Hono();
  // These three are added before the routes because Hono runs handlers in the order of their
  // registration. With cors first, a browser's preflight is answered before troubles.meet has its
  // turn.
  api.use(cors());
  api.use(troubles.meet);
  // Works after the route has answered, putting this server's origin before picture and page paths
  // in JSON. Only what lies under /api gets this.
  api.use(wholeAddresses);
  for (const routes of [
    sessionRoutes,
    accountRoutes,
    accountMailRoutes,
    loyaltyRoutes,
    memberRoutes,
    launchRoutes,
    propertyRoutes,
    pushRoutes,
    requestRoutes,
    guestChatRoutes,
    roomRoutes,
    staffChatRoutes,
    tabletRoutes,
    weatherRoutes,
  ])
    api.route('/', routes(hotel));

  // Several apps share /app; where two of them match a path, the one mounted first answers. The
  // chat service stands beside the api, not in it, and so adds cors and troubles.meet itself.
  const server = new Hono()
    .route('/api', api)
    .route('/chat', chatService(hotel))
    .route('/app', bookingPages())
    .route('/app', accountPages(hotel))
    .route('/app', guestChatPage(hotel))
    .route('/app', storePages())
    .route('/app', feePages(hotel))
    .route('/mail', mailPage(hotel))
    .route('/tablets', tabletPage(hotel))
    .route('/push', pushPage(hotel))
    .route('/presets', presetRoutes(hotel))
    .route('/app', uploadPages)
    .route('/app', facePages())
    .route('/trouble', troubleRoutes(hotel))
    .route('/wall', wallRoutes(hotel));
  // Set on the outer app, so it also answers for paths under /api that no route there matches.
  server.notFound((c) => c.json({ error: 'Not found' }, 404));
  return hotel;
}
