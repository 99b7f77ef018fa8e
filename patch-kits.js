// Mends, whenever packages are installed, what no setting of theirs reaches.
const { readFileSync, renameSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');

const KIT = 'node_modules/react-native-webview/android/src/main/java/com/reactnativecommunity/webview/';

const patches = [
  {
    file: `${KIT}RNCWebChromeClient.java`,
    after: 'public void onPermissionRequest(final PermissionRequest request) {\n',
    // The kit gives every page the camera and the microphone that the app may use.
    add: `
        List<String> wanted = java.util.Arrays.asList(request.getResources());
        boolean wantsToRecord = wanted.contains(PermissionRequest.RESOURCE_VIDEO_CAPTURE)
            || wanted.contains(PermissionRequest.RESOURCE_AUDIO_CAPTURE);
        android.content.Context app = this.mWebView.getContext();
        int hotel = app.getResources().getIdentifier("recording_web_origin", "string", app.getPackageName());
        String page = request.getOrigin().getScheme() + "://" + request.getOrigin().getEncodedAuthority();
        if (wantsToRecord && (hotel == 0 || !app.getString(hotel).equals(page))) {
            request.deny();
            return;
        }
`,
  },
];

for (const { file, after, add } of patches) {
  const path = join(__dirname, file);
  const text = readFileSync(path, 'utf8');
  if (text.includes(add)) continue;
  if (!text.includes(after)) throw new Error(`${file} has changed: see whether it still needs the patch`);
  // A new file: the old one may be shared with another checkout.
  writeFileSync(`${path}.new`, text.replace(after, after + add));
  renameSync(`${path}.new`, path);
}
