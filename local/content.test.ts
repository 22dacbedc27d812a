/** @jest-environment node */
import { visit } from './testing';

type Visitor = Awaited<ReturnType<typeof visit>>;

/**
 * Runs a test as a signed-in visitor of a world with the given start. Closing happens in
 * `finally`, so a failed expectation or sign-in does not leave the visitor open.
 */
const withVisitor = async (start: 'everyday' | 'empty' | 'crowded', run: (visitor: Visitor) => Promise<void>) => {
  const visitor = await visit(start);
  try {
    await visitor.signIn();
    await run(visitor);
  } finally {
    await visitor.close();
  }
};

test('a recipe goes into folders and out again, and every list says so', () =>
  withVisitor('everyday', async ({ ask }) => {
    // `more` is spread last, so a test can add the folders or override the fixed fields.
    const flag = (path: string, more: object) =>
      ask('POST', `/content/api/${path}`, { flag_id: 'content_save', entity_type: 'node', entity_id: 2001, ...more });
    // The service answers with the text "True" or "False", not a boolean, which is why the
    // expectations compare strings.
    const isSaved = async () => (await ask('GET', '/content/api/en/recipe/2001')).body[0].content_saved.is_saved;
    const { collection_id } = (await ask('POST', '/content/api/en/collection/recipe', { name: 'Sundays' })).body.data;

    expect(await isSaved()).toBe('False');
    await flag('flag', { collection_id: [collection_id] });
    expect(await isSaved()).toBe('True');
    // Saving to the same folder again has to be refused, not silently accepted.
    expect(await flag('flag', { collection_id: [collection_id] })).toEqual({
      status: 400,
      body: { message: { message: 'The user has already flagged the entity with the flag.' } },
    });
    const folder = (await ask('GET', `/content/api/en/collection/detail/${collection_id}?type=recipe`)).body;
    expect(folder.results).toMatchObject({ collection: { name: 'Sundays' }, recipe: [{ entity_id: '2001' }] });

    await flag('unflag', { collection_id: [collection_id] });
    expect(await isSaved()).toBe('False');
  }));

test('a list is searched, filtered and paged to its end', () =>
  withVisitor('crowded', async ({ ask }) => {
    const search = async (query: string) => (await ask('GET', `/content/api/en/search?type=recipe&${query}`)).body;
    // A set drops repeats, so its size equals the pager's count only if the pages neither overlap
    // nor leave a recipe out.
    const ids = new Set<string>();
    for (let page = 0; page < 50; page += 1) {
      const { results } = await search(`page=${page}&items_per_page=20&sort_by=title&sort_order=ASC`);
      for (const { entity_id } of results) ids.add(entity_id);
    }
    // Pages count from 0, so with 50 pages number 49 is the last and number 50 must be empty while
    // the pager still reports the totals.
    const { results, pager } = await search('page=50&items_per_page=20');
    expect(results).toEqual([]);
    expect(pager).toMatchObject({ count: ids.size, pages: 50 });

    // The words differ from the title in case and order, so this shows that "ADOBO classic" finds
    // "Classic Chicken Adobo". The role and the category term have to fit at the same time.
    const chicken = await search('role1=tav&field_recipe_category[0]=101&word=ADOBO%20classic&items_per_page=500');
    expect(chicken.results.length).toBeGreaterThan(1);
    for (const { title } of chicken.results) expect(title).toContain('Classic Chicken Adobo');
  }));

test('an empty start answers every list, with nothing in it', () =>
  withVisitor('empty', async ({ ask }) => {
    for (const path of [
      '/content/api/en/recipe/more-recipe?Items_per_page=20&page=0',
      '/content/api/en/article/most-view',
      '/content/api/en/my-recipe/uploaded',
      '/commerce/api/search/product?page=0',
      '/forum/api/topics/group/all',
      '/identity/api/notification/list',
    ]) {
      // The path is compared along with the body so that a failure shows which list broke.
      expect([path, (await ask('GET', path)).body]).toMatchObject([path, { results: [], pager: { count: 0 } }]);
    }
  }));

test('a vote counts once, and can be changed where the service allows it', () =>
  withVisitor('everyday', async ({ ask }) => {
    const votes = async (id: number) =>
      (await ask('GET', `/forum/api/en/poll/${id}`)).body.result.choice.map(({ count }: any) => count);
    const [first, second] = await votes(704);
    await ask('POST', '/forum/api/poll', { id: '704', child: '7040' });
    // A second POST is refused even for another choice; changing a vote takes a PATCH.
    expect(await ask('POST', '/forum/api/poll', { id: '704', child: '7041' })).toMatchObject({
      status: 400,
      body: { errors: [{ poll: 'You have already taken this poll' }] },
    });
    await ask('PATCH', '/forum/api/poll', { id: '704', child: '7041' });
    // The first choice is back at its starting count and the second is one higher, so the vote
    // moved and was not counted twice.
    expect((await votes(704)).slice(0, 2)).toEqual([first, second + 1]);
  }));
