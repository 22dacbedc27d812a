import { request } from 'node:http';

import { startServer } from './server';
import type { Start } from './world';

/** A server of its own for a test, and one visitor of it who keeps headers and cookies as a phone does. */
export const visit = async (start: Start = 'everyday') => {
  const local = await startServer('nowhere', 0, start);
  const headers: Record<string, string> = { 'Content-Type': 'application/json' };

  /** The answer's status and body. */
  const ask = (method: string, path: string, body?: object) =>
    new Promise<{ status: number; body: any }>((resolve, reject) => {
      const sent = request(local.address + path, { method, headers }, async (answer) => {
        const [cookie] = answer.headers['set-cookie'] ?? [];
        if (cookie) headers.Cookie = cookie.split(';')[0]!;
        const text = (await answer.toArray()).join('');
        const isJson = answer.headers['content-type']?.includes('json');
        resolve({ status: answer.statusCode ?? 0, body: isJson ? JSON.parse(text) : text });
      });
      sent.on('error', reject).end(body && JSON.stringify(body));
    });

  const signIn = async (email = 'maria@tav.example', password = 'Adobo123!') => {
    headers['X-CSRF-Token'] = (await ask('POST', '/identity/session/token?flag=true')).body;
    const answer = await ask('POST', '/identity/api/user/login', { email, phone: '', password });
    if (answer.status === 200) headers.Authorization = `${answer.body.token_type} ${answer.body.access_token}`;
    return answer;
  };

  const close = () => {
    local.server.closeAllConnections();
    local.server.close();
  };
  return { local, headers, ask, signIn, close };
};
