/*
 * Runs useMetaData against a local test server and the real root reducer, and judges it by the
 * requests received and the options given. Screens opened on one store share what was fetched;
 * each test makes a new store.
 */
import { configureStore } from '@reduxjs/toolkit';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { CollectionDataType } from '@/foundation/constants/CollectionDataType';
import { OtherMetaDataType } from '@/foundation/constants/OtherMetaDataType';
import { CmsApi, IndentifyApi } from '@/services/clients';
import { startTestServer } from '@/services/http/testServer';

import { rootReducer } from '../rootReducer';
import type { MetaDataKind } from './fetchMetaData';
import { useMetaData } from './useMetaData';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
  IndentifyApi.init(server.address);
  CmsApi.init(server.address);
});
afterAll(() => server.stop());
// Empties the array in place, so that each test counts only its own requests.
beforeEach(() => void (server.received.length = 0));

/** Screens that open on one store. */
const openOn = (store: ReturnType<typeof newStore>) => {
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  return (...kinds: MetaDataKind[]) => renderHook(() => useMetaData(kinds), { wrapper }).result;
};
const newStore = () => configureStore({ reducer: rootReducer });
/**
 * Keeps the last part of each path and sorts, because requests sent together may arrive in any
 * order.
 */
const asked = () => server.received.map(({ path }) => path.split('/').at(-1)).sort();

it('asks for each kind once, however many screens want it', async () => {
  server.answer(200, { results: [{ entity_id: 1, name: 'Filipino' }] });
  const open = openOn(newStore());
  // Both screens open before any answer is in, so CUISINE is wanted twice while its request is
  // still under way.
  const [form, filter] = [open(OtherMetaDataType.DATA_COLLECTION), open(CollectionDataType.CUISINE)];
  await waitFor(() => expect([form.current.isReady, filter.current.isReady]).toEqual([true, true]));
  expect(asked()).toEqual(Object.values(CollectionDataType).sort());
  expect(filter.current.cuisine).toEqual([{ entity_id: 1, name: 'Filipino' }]);

  const later = open(CollectionDataType.CUISINE);
  await waitFor(() => expect(later.current.isReady).toBe(true));
  // Still the ten of the first round: the later screen found its kind held and sent nothing.
  expect(asked()).toHaveLength(10);
});

it('does without what fails, knows the countries by heart, and asks again the next time', async () => {
  server.answer(400, {});
  const open = openOn(newStore());
  const first = open(CollectionDataType.MEAL_TYPE, OtherMetaDataType.COUNTRIES_DATA);
  await waitFor(() => expect(first.current.isReady).toBe(true));
  // Ready in spite of the refusals: the meal types are empty, and the countries come from the
  // built-in list.
  expect(first.current).toMatchObject({ mealType: [], countryDefault: { name: 'Philippines', selected: true } });

  server.answer(200, { results: [{ entity_id: 2, name: 'Merienda' }] });
  const second = open(CollectionDataType.MEAL_TYPE, OtherMetaDataType.COUNTRIES_DATA);
  await waitFor(() => expect(second.current.mealType).toHaveLength(1));
  // The meal types failed and were asked for twice; the countries counted as fetched through the
  // built-in list and were asked for once.
  expect(asked()).toEqual(['countries', 'meals_type', 'meals_type']);
});
