/*
 * Tests the choice of a photo source and the signature card through the buttons that a user
 * presses. Camera, gallery, files, alerts and navigation are mocks, so the tests decide what the
 * device answers and then look at what was called. `openSources` and `openPad` render a screen
 * with the store and the safe area around it. Answers have to be set before the button that asks
 * for them is pressed.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { permissionCamera } from '#/core/permissions';
import { stateWith } from '#/core/utils/test-state';
import { navigate } from '#/navigation/navigation-service';
import { choosePhotos, takePhoto } from '#/platform/pictures/photos';
import { keepSignature } from '#/platform/pictures/picture-files';
import type { SignaturePadProps } from '#/platform/pictures/signature-pad';
import { showAlert } from '#/platform/touch/alert';
import { ImagePickerSource, type PhotoSourceParams, photosToChoose } from './ImagePickerSource';
import { SignatureModal } from './SignatureModal';

vi.mock('#/navigation/navigation-service', () => ({ navigate: vi.fn() }));
// Vitest lifts these calls above the imports, so the screens get the mocks. The gallery is always
// permitted here, while the camera's answer is set in each test that needs it.
vi.mock('#/core/permissions', () => ({ permissionCamera: vi.fn(), permissionGallery: async () => true }));
vi.mock('#/platform/touch/alert', () => ({ showAlert: vi.fn() }));
vi.mock('#/platform/pictures/photos', () => ({ takePhoto: vi.fn(), choosePhotos: vi.fn() }));
vi.mock('#/platform/pictures/picture-files', () => ({ keepSignature: vi.fn(), forgetPictures: vi.fn() }));
vi.mock('#/platform/pictures/signature-pad', () => ({
  SignaturePad({ ref, onDraw, onRead }: SignaturePadProps) {
    // The mock pad fills the ref with the two methods that the card calls. `read` answers at once
    // through `onRead`, and a click on the button below counts as drawing.
    if (ref && 'current' in ref) ref.current = { clear() {}, read: () => onRead('data:image/png;base64,AAAA') };
    return <button type="button" aria-label="draw" onClick={onDraw} />;
  },
}));

const screenMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const goBack = vi.fn();
/**
 * The cast lets an object with nothing but `goBack` pass for the whole navigation prop.
 */
const navigation = { goBack } as never;
const photo = { path: 'file:///a.jpg', mime: 'image/jpeg' };

const show = (picker: ReactElement) =>
  render(
    <Provider store={createStore(() => stateWith({}))}>
      <SafeAreaProvider initialMetrics={screenMetrics}>{picker}</SafeAreaProvider>
    </Provider>,
  );
const press = (name: RegExp) => fireEvent.click(screen.getByRole('button', { name }));

// Clears the recorded calls of the shared mocks, so that `toHaveBeenCalledOnce` counts within one
// test.
beforeEach(() => vi.clearAllMocks());

function openSources(params: PhotoSourceParams = {}) {
  const addImage = vi.fn();
  const route = { key: 'a', name: 'ImagePickerSource', params: { ...params, addImage } };
  show(<ImagePickerSource navigation={navigation} route={route} />);
  return addImage;
}

it('hands a photo over before it closes', async () => {
  vi.mocked(permissionCamera).mockResolvedValue(true);
  vi.mocked(takePhoto).mockResolvedValue([photo]);
  const addImage = openSources();
  press(/take a picture/i);
  await waitFor(() => expect(goBack).toHaveBeenCalledOnce());
  expect(takePhoto).toHaveBeenCalledWith({ width: 1500, quality: 0.5 });
  expect(addImage).toHaveBeenCalledExactlyOnceWith([photo]);
  expect(addImage).toHaveBeenCalledBefore(goBack);
});

it('stays open when the camera is refused', async () => {
  vi.mocked(permissionCamera).mockResolvedValue(false);
  openSources();
  press(/take a picture/i);
  // Waits until the refusal has reached the screen; before that, both lists below would be empty
  // whatever it did.
  await waitFor(() => expect(permissionCamera).toHaveResolved());
  expect([vi.mocked(takePhoto).mock.calls, goBack.mock.calls]).toEqual([[], []]);
});

// The last column is the number of alerts. The rejection stands in a function so that it arises
// when the picker asks, not while the table is built, where nobody would catch it.
it.each([
  ['nothing chosen', async () => [], 0],
  ['a photo that can’t be read', () => Promise.reject(new Error()), 1],
])('closes after %s, and says what failed', async (_what, answer, alerts) => {
  vi.mocked(choosePhotos).mockImplementation(answer);
  const addImage = openSources();
  press(/gallery/i);
  await waitFor(() => expect(goBack).toHaveBeenCalledOnce());
  expect([addImage.mock.calls.length, vi.mocked(showAlert).mock.calls.length]).toEqual([0, alerts]);
});

// A field without a limit takes one photo. With a limit of 3 and 1 held, 2 are left; a field that
// is full or over its limit gets the whole limit again, so 4 held of 2 gives 2.
it.each([
  [undefined, 0, 1],
  [3, 1, 2],
  [3, 3, 3],
  [2, 4, 2],
])('a field for %s photos that holds %s takes %s more', (max_photo, held, more) => {
  expect(photosToChoose({ data: { max_photo }, arrayOfImages: Array(held).fill(photo) })).toBe(more);
});

function openPad() {
  const params = { backToScreen: 'GuestDetails3', signatureId: 2, node: { id: 7 } };
  show(<SignatureModal navigation={navigation} route={{ key: 'a', name: 'SignatureModal', params }} />);
  // Pressed before anything is drawn, the button is disabled and nothing may be kept. Only the
  // second press, after drawing, hands the picture over.
  press(/confirm/i);
  expect(keepSignature).not.toHaveBeenCalled();
  press(/draw/);
  press(/confirm/i);
  return params;
}

it('brings a signature back to the form, with all that came from there', async () => {
  vi.mocked(keepSignature).mockResolvedValue('file:///signature.png');
  const params = openPad();
  const updateSignature = expect.objectContaining({ id: 2, signature: 'file:///signature.png' });
  // The whole of `params` is expected back, `node` included, since the form relies on getting its
  // own values again.
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('GuestDetails3', { ...params, updateSignature }));
  expect(vi.mocked(keepSignature).mock.lastCall?.[0]).toMatch(/^signature_2_\d+\.png$/);
});

it('keeps the drawing, and says so, when it can’t be written', async () => {
  vi.mocked(keepSignature).mockRejectedValue(new Error('No room'));
  openPad();
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith('Sorry', expect.stringContaining('try again')));
  // Staying on the card is what keeps the drawing, so no navigation may follow the alert.
  expect(navigate).not.toHaveBeenCalled();
});
