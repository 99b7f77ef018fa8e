import dayjs from 'dayjs';
import { accountActions } from '#/account/account-slice';
import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import { authenticationType, getCheckinDateWithPreset } from '#/core/presets';
import { currentState, getStore } from '#/core/state/store';
import { addDateToBooking, modifyPropertyBookNowUrlforTremonaApp } from '#/core/utils/links';
import { isTrustedAt, withBookingGuest } from '#/core/utils/web-addresses';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';

/** The value of the first of the parameters that the address has. */
function parameterOf(address: string, ...names: string[]) {
  const query = new URLSearchParams(address.split('?')[1]);
  return names.map((name) => query.get(name)).find((value) => value !== null);
}

/** The hotel's booking page as a guest of this app gets it. */
function bookingPage(address: string, { property } = currentState()) {
  const known = property.presets?.sitecore_hotel_code ? withBookingGuest(address, getCheckinDateWithPreset()) : address;
  const dated = addDateToBooking(known);
  const brandId = Number(property.info?.actions?.brand_id ?? 0);
  return config.enableCompanyApp ? modifyPropertyBookNowUrlforTremonaApp(dated, brandId) : dated;
}

/** Opens the page where the hotel is booked; where the booking engine knows the guest, signed in there. */
export function handleBookNow(address = '') {
  const { account, property } = currentState();
  const { member_id, crm_user_uid } = account.info?.provider_data ?? {};
  const signInAs = (memberId: unknown, chainId?: string | null) =>
    getStore()?.dispatch(
      accountActions.requestTokenSynxis({
        chainId: chainId ?? '',
        memberId: String(memberId ?? ''),
        propertyId: property.info?.id ?? '',
        bookNowUrl: address,
        presets: property.presets,
      }),
    );

  const kind = authenticationType();
  if (kind === 'Cendyn' && isTrustedAt(config.synxisBookingHost, address))
    signInAs(member_id, parameterOf(address, 'chain'));
  else if (kind === 'SynXis') signInAs(crm_user_uid, parameterOf(address, 'Chain', 'chain'));
  else
    navigate('OpenWebView', {
      url: bookingPage(address),
      presets: property.presets,
      title: translate('BOOK_NOW').toUpperCase(),
    });
}

/** Opens the brand's own page, where the guest still has to choose a hotel. */
export function bookWithBrand(address = '') {
  const presets = switchLevelPresets();
  const url = presets?.sitecore_hotel_code ? withBookingGuest(address, dayjs().format('DD/MM/YYYY')) : address;
  navigate('OpenWebView', { url, presets, title: translate('BOOK_NOW').toUpperCase() });
}
