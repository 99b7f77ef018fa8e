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
  {
    file: 'node_modules/@expo/metro-config/build/serializer/serializeChunks.js',
    after: `    const toCompare = [...chunks.values()].filter((chunk) => !chunk.sealed);
    const commonDependencies = new Set();
`,
    // Whatever two lazy screens share would come with a browser's first scripts. What few of them share goes with each
    // instead; it runs once, however often it comes.
    add: `    const users = new Map();
    for (const { isAsync, deps } of toCompare.splice(0))
        if (isAsync) for (const dep of deps) users.set(dep, (users.get(dep) ?? 0) + 1);
    for (const [dep, count] of users) if (count > 3) commonDependencies.add(dep);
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
