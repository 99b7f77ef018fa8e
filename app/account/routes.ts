/*
 * Ties the account feature's route names to their screens and declares what some of them take as
 * parameters. Each screen is given as a function around a dynamic import, so its module is not
 * loaded merely by reading this table. The parameter types are imported as types alone, which
 * vanish on compiling and so don't pull the screens in early.
 */
import { lazyScreen } from '#/navigation/lazy-screen';
import type { Typed } from './loyalty/MultipleAccountDez';
import type { AvatarParams } from './sign-up/AvatarChooser';
import type { LanguageListParams } from './sign-up/ListSearchLanguage';
import type { SendEmailParams } from './sign-up/SendEmail';

/**
 * Merges into the interface that the navigation module declares, so other features can add routes
 * of their own. The keys must be spelled as in the table below; nothing here compares the two.
 * Routes that aren't listed declare no parameters here.
 */
declare module '#/navigation/screen-props' {
  interface RouteParams {
    AppleIdLinkModal: { provider?: string };
    MultipleAccountDez: Typed;
    AvatarChooser: AvatarParams;
    ListSearchLanguage: LanguageListParams;
    /**
     * The same type as above, since both names open the same screen.
     */
    ListSearchLanguageSignUp: LanguageListParams;
    SendEmail: SendEmailParams;
    /**
     * The address is optional, so the screen has to manage without one.
     */
    SendEmailSuccess: { email?: string };
  }
}

/**
 * Made once and listed under two names, so signing up and editing a profile share one component.
 * `then` picks the named export out of the module.
 */
const accountForm = lazyScreen(() => import('#/account/sign-up/SignUp').then((m) => m.SignUp));
/**
 * Shared in the same way by the two language routes.
 */
const languages = lazyScreen(() => import('#/account/sign-up/ListSearchLanguage').then((m) => m.ListSearchLanguage));

/** Route name → screen. */
export const accountRoutes = {
  LandingPage: lazyScreen(() => import('#/account/landing/LandingPage').then((m) => m.LandingPage)),
  LoginOptions: lazyScreen(() => import('#/account/sign-in/LoginOptions').then((m) => m.LoginOptions)),
  EmailLogin: lazyScreen(() => import('#/account/sign-in/EmailLogin').then((m) => m.EmailLogin)),
  UnderMaintenance: lazyScreen(() => import('#/account/sign-in/UnderMaintenance').then((m) => m.UnderMaintenance)),
  PinCodeLogin: lazyScreen(() => import('#/account/sign-in/pin/PinCodeLogin').then((m) => m.PinCodeLogin)),
  PinCodeContact: lazyScreen(() => import('#/account/sign-in/pin/PinCodeContact').then((m) => m.PinCodeContact)),

  MultipleAccountDez: lazyScreen(() =>
    import('#/account/loyalty/MultipleAccountDez').then((m) => m.MultipleAccountDez),
  ),
  AlertSignUp: lazyScreen(() => import('#/account/loyalty/AlertSignUp').then((m) => m.AlertSignUp)),
  AppleIdLinkModal: lazyScreen(() => import('#/account/loyalty/AppleIdLinkModal').then((m) => m.AppleIdLinkModal)),
  BypassSignUp: lazyScreen(() => import('#/account/landing/BypassSignUp').then((m) => m.BypassSignUp)),

  SignUp: accountForm,
  EditProfile: accountForm,
  SignUpSuccess: lazyScreen(() => import('#/account/sign-up/SignUpSuccess').then((m) => m.SignUpSuccess)),
  AvatarChooser: lazyScreen(() => import('#/account/sign-up/AvatarChooser').then((m) => m.AvatarChooser)),
  ListSearchLanguage: languages,
  ListSearchLanguageSignUp: languages,
  SendEmail: lazyScreen(() => import('#/account/sign-up/SendEmail').then((m) => m.SendEmail)),
  SendEmailSuccess: lazyScreen(() => import('#/account/sign-up/SendEmailSuccess').then((m) => m.SendEmailSuccess)),
};
