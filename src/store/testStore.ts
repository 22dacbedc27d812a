import { CmsApi } from '@/services/clients';
import { startTestServer } from '@/services/http/testServer';

import { createStore } from './createStore';

/** For tests: a store with its workers, and a content service that answers as the test says. */
export const startTestStore = async () => {
  const server = await startTestServer();
  CmsApi.init(server.address);
  const store = createStore();

  /** Answers each path with a record, a list, or a refusal's status. What isn't named is not found. */
  const answerPaths = (answers: Record<string, object | number>) =>
    server.answerBy((request, response) => {
      const path = request.url!.split('?')[0]!.slice(1);
      const answer = answers[path] ?? 404;
      response.writeHead(typeof answer === 'number' ? answer : 200);
      response.end(JSON.stringify(typeof answer === 'number' ? { message: { message: `Refused: ${path}` } } : answer));
    });
  return { ...store, server, answerPaths };
};
