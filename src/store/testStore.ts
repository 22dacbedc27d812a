import { configureStore, Tuple } from '@reduxjs/toolkit';
import createWorkerRunner from 'redux-saga';

import { CmsApi } from '@/services/clients';
import { startTestServer } from '@/services/http/testServer';

import { rootReducer } from './rootReducer';
import { rootWorkers } from './rootWorkers';

/** For tests: a store with its workers, and a content service that answers as the test says. */
export const startTestStore = async () => {
  const server = await startTestServer();
  CmsApi.init(server.address);
  const runner = createWorkerRunner();
  const store = configureStore({ reducer: rootReducer, middleware: () => new Tuple(runner) });
  runner.run(rootWorkers);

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
