import { spawn } from 'node:child_process';
import { openServer } from './server';

process.env.APP_URL = 'http://localhost:8081';

// The hotel answers at its usual address; the bundler serves the app beside it and reloads it on every change.
openServer(4000).then(({ url }) => {
  const bundler = spawn('npm', ['run', 'expo', '--', 'start', '--web', '--port', '8081'], {
    env: { ...process.env, EXPO_PUBLIC_BACKEND_URL: `${url}/api/` },
    stdio: 'inherit',
  });
  bundler.on('exit', (code) => process.exit(code ?? 0));
});
