/*
 * Runs the plug-in hooks as one member, Greta, and compares her view with what the server returns
 * to a colleague, Ines. The steps build on each other: the plug-in is deactivated, reactivated,
 * given new options and then restricted by an access rule.
 */
import { test } from 'app/testing/organisation';
import { expect } from 'vitest';
import {
  PluginType,
  useAllPlugins,
  usePlugins,
  useSetPluginActive,
  useSetPluginInactive,
  useUpdatePlugin,
} from '.';
import { GET_ALL_PLUGINS } from './query/useAllPlugins';
import { GET_PLUGINS } from './query/usePlugins';

const HOME_BLURB = 2;

test('an administrator decides which plug-ins are active, and for whom', async ({ organisation }) => {
  const greta = await organisation.signIn('greta');
  const ines = await organisation.colleague('ines');
  // Queries as Ines, so the result doesn't depend on Greta's cache.
  const blurb = async () =>
    (await ines.run(GET_PLUGINS, {})).getPlugins.find(({ type }) => type === PluginType.HomeBlurb);
  // The spread hooks overwrite each other's loading and error, so the test uses only their
  // functions.
  const manager = await greta.use(() => ({
    groups: useAllPlugins().data,
    own: usePlugins({ type: PluginType.HomeFeedApps }),
    ...useSetPluginActive({ pluginId: HOME_BLURB }),
    ...useSetPluginInactive({ pluginId: HOME_BLURB }),
    ...useUpdatePlugin({ pluginId: HOME_BLURB }),
  }));
  const managed = () => manager.current.groups.redesignPlugins.find(({ id }) => id === HOME_BLURB);
  await expect.poll(() => manager.current.own.isPluginActive).toBe(true);
  expect(manager.current.own.data[0]?.typeSpecificProps).toMatchObject([{ value: 'Calendar' }, {}, {}, {}]);
  await expect.poll(managed).toMatchObject({ active: true });

  await manager.current.setPluginInactive();
  // Needs no polling, since the awaited mutation has already updated the cache.
  expect(managed()).toMatchObject({ active: false });
  expect(await blurb()).toBeUndefined();

  await manager.current.setPluginActive();
  const acl = { security: 'custom', includeUserGroupIds: [{ type: 'user', id: 1 }], excludeUserGroupIds: [] };
  await manager.current.updatePlugin({ options: { html: 'Ahoy' }, acl });
  expect(managed()).toMatchObject({ active: true, options: { html: 'Ahoy' }, acl });
  expect((await blurb())?.typeSpecificProps).toEqual({ html: 'Ahoy' });

  // Sends only the access rule. The blurb then disappears for Ines without having been
  // deactivated.
  await manager.current.updatePlugin({ acl: { security: 'external' } });
  expect(await blurb()).toBeUndefined();
  await expect(ines.run(GET_ALL_PLUGINS, {})).rejects.toThrow('Only an administrator');
});
