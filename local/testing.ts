/*
 * Starts a server for a test and acts as its one client. Headers are shared by all requests:
 * signing in, taking a form token and receiving a cookie change them, and tests may edit them
 * directly.
 */
import { request } from 'node:http';

import { startServer } from './server';
import type { Start } from './world';

/** A server of its own for a test, and one visitor of it who keeps headers and cookies as a phone does. */
export const visit = async (start: Start = 'everyday') => {
  // The app folder is a dummy, as tests ask only the backends. Port 0 lets test files run side by
  // side.
  const local = await startServer('nowhere', 0, start);
  const headers: Record<string, string> = {};

  const send = (method: string, path: string, type: string, body?: string) =>
    new Promise<{ status: number; body: any }>((resolve, reject) => {
      // Headers are copied when the request is made, so later changes do not touch it. Each
      // request opens its own connection.
      const options = { method, agent: false, headers: { ...headers, 'Content-Type': type } };
      const sent = request(local.address + path, options, async (answer) => {
        // Only the first cookie is kept, without its attributes, and it replaces the one before.
        const [cookie] = answer.headers['set-cookie'] ?? [];
        if (cookie) headers.Cookie = cookie.split(';')[0]!;
        const text = (await answer.toArray()).join('');
        const isJson = answer.headers['content-type']?.includes('json');
        resolve({ status: answer.statusCode ?? 0, body: isJson ? JSON.parse(text) : text });
      });
      sent.on('error', reject).end(body);
    });

  /** The answer's status and body. */
  const ask = (method: string, path: string, body?: object) =>
    send(method, path, 'application/json', body && JSON.stringify(body));

  const sendForm = (path: string, fields: Record<string, string>) => {
    const parts = Object.entries(fields).map(
      ([name, value]) => `--cut\r\nContent-Disposition: form-data; name="${name}"\r\n\r\n${value}\r\n`,
    );
    // The boundary here must match the "--cut" lines above; the closing one ends in two more
    // dashes.
    return send('POST', path, 'multipart/form-data; boundary=cut', `${parts.join('')}--cut--\r\n`);
  };

  const takeFormToken = async () => {
    headers['X-CSRF-Token'] = (await ask('POST', '/identity/session/token?flag=true')).body;
  };

  const signIn = async (email = 'maria@tav.example', password = 'Adobo123!') => {
    await takeFormToken();
    const answer = await ask('POST', '/identity/api/user/login', { email, phone: '', password });
    // A failed sign-in leaves an earlier token in place.
    if (answer.status === 200) headers.Authorization = `${answer.body.token_type} ${answer.body.access_token}`;
    return answer;
  };

  const close = () =>
    new Promise<void>((resolve) => {
      local.server.close(() => resolve());
      // Closing waits for open connections, so they are ended here.
      local.server.closeAllConnections();
    });
  return { local, headers, ask, sendForm, takeFormToken, signIn, close };
};
