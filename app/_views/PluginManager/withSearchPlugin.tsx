/*
 * Turns a plug-in card into a searchable list. Typing filters the plug-ins by a name that depends
 * on their type, and plug-ins with an open form are then added back so that they stay mounted. The
 * list is memoized on its props, but the open state comes from the context, so opening or closing
 * a form still renders it again.
 */
import { faFaceFrown } from '@fortawesome/free-regular-svg-icons/faFaceFrown';
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { Input } from 'app/_components/FormElements';
import { Icon } from 'app/_components/Icon';
import { PluginType } from 'app/graphql/hooks/plugins/pluginType';
import type { ManagedPlugin } from 'app/graphql/hooks/plugins/query/useAllPlugins';
import { useTranslate } from 'app/graphql/hooks/settings/TranslationContext';
import styled from 'app/theme/styled';
import { T6 } from 'app/theme/typography';
import { type ComponentType, memo, useState } from 'react';
import { useOpenFormsContext } from './OpenFormsContext';

interface PluginsProps {
  plugins: readonly ManagedPlugin[];
}

/**
 * Lists plug-ins below a search input. A plug-in that is being edited is hidden instead of unmounted if the search
 * excludes it.
 */
export function withSearchPlugin(Item: ComponentType<{ plugin: ManagedPlugin }>) {
  return memo(({ plugins }: PluginsProps) => {
    const [text, setText] = useState('');
    const searchText = useTranslate({ id: 'search' });
    const { isOpen } = useOpenFormsContext();
    // Case is ignored. With no search text, every plug-in matches, since any string includes the
    // empty one.
    const found = plugins.filter((plugin) => nameOf(plugin).toLowerCase().includes(text.toLowerCase()));
    // Filters the whole array again instead of appending to `found`, which keeps the order and
    // avoids duplicates. For plug-ins A, B and C, where the search matches C and the form of A is
    // open, `kept` is A and C, and A gets a hidden wrapper.
    const kept = plugins.filter((plugin) => found.includes(plugin) || isOpen(plugin));
    // The message for no results depends on `found`, not on `kept`, so it also appears while
    // hidden plug-ins are still mounted.
    return (
      <StyledColumn>
        <Input
          leftAdornment={<Icon icon={faMagnifyingGlass} />}
          aria-label={searchText}
          value={text}
          onChange={({ target }) => setText(target.value)}
        />
        {kept.map((plugin) => (
          <div key={plugin.id} hidden={!found.includes(plugin)}>
            <Item plugin={plugin} />
          </div>
        ))}
        {found.length === 0 && (
          <StyledNothing>
            <Icon icon={faFaceFrown} />
            <T6>No plugins found...</T6>
          </StyledNothing>
        )}
      </StyledColumn>
    );
  });
}

/** Returns the name by which a plug-in is found. */
function nameOf({ type, options }: ManagedPlugin): string {
  // Options may be null, so they fall back to an empty object. A menu link without a title, or a
  // legacy plug-in without a unique id, gets an empty name and is found only while the search
  // input is empty.
  const { title, pluginUniqueId } = (options ?? {}) as { title?: string; pluginUniqueId?: string };
  if (type === PluginType.MenuLink) return title ?? '';
  return (type === 'Legacy' ? pluginUniqueId : type) ?? '';
}

const StyledColumn = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  box-sizing: border-box;
  width: 37.5rem;
  max-width: 100%;
  margin: 0 auto;
  padding: 0.5rem;
  /* A plug-in without options renders nothing. */
  > :empty {
    display: none;
  }
`;

const StyledNothing = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  padding: 1rem;
`;
