import { AutoComplete } from 'app/_components/AutoComplete/AutoComplete';
import { isEmailAddress } from 'app/_helpers/isEmailAddress';
import { getSearchUserEntity, getSearchUserGroupEntity } from 'app/graphql/hooks/search';
import type { SearchEntity } from 'app/graphql/hooks/search/searchEntity';
import { useAppSettings } from 'app/graphql/hooks/settings/SettingsContext';
import { type CSSProperties, type FocusEvent, useMemo, useRef } from 'react';
import { type LegacySearchHit, type LegacySearchType, useLegacySearch } from './legacySearch';

type Selection = LegacySearchHit | LegacySearchHit[] | '';

export interface LegacySelectProps {
  loopId?: number;
  /** Called with a list if `multiple` is set, otherwise with one entry or an empty string. */
  onChange: (selection: Selection) => void;
  multiple?: boolean;
  /** The initial selection. */
  value?: LegacySearchHit | readonly LegacySearchHit[] | '';
  style?: CSSProperties;
}

interface Kind {
  type: LegacySearchType;
  placeholder: string;
  /** Also accepts typed and pasted names and email addresses. */
  takesText?: boolean;
  /** Ids of members who are never shown. */
  suppressionList?: readonly number[];
}

/** @deprecated The picker of members and groups for legacy screens, which use the records of the legacy search. */
export function LegacySelect({
  type,
  placeholder,
  takesText = false,
  suppressionList = [],
  loopId,
  onChange,
  multiple = false,
  value = [],
  style,
}: LegacySelectProps & Kind) {
  const search = useLegacySearch({ type, loopId, roomGroups: takesText });
  const { loading, options, error, inputValue, setInputValue } = search;
  const { cdn_url = '' } = useAppSettings();
  const offered = useMemo(() => {
    const isAddress = takesText && !loading && options.length === 0 && inputValue.includes('@');
    const hits = isAddress ? [{ ...textHit(inputValue), label: `Add "${inputValue}"` }] : options;
    return hits.map((hit) => toEntity(hit, cdn_url));
  }, [takesText, loading, options, inputValue, cdn_url]);

  const chosen = useRef([value || []].flat());
  const leftAddress = useRef('');
  const report = () => {
    const hits = leftAddress.current ? [...chosen.current, textHit(leftAddress.current)] : chosen.current;
    onChange(multiple ? hits : (hits[0] ?? ''));
  };
  // A complete email address left in the field is selected on blur. It stays in the field, so that nothing moves
  // during a click.
  const takeTyped = ({ target }: FocusEvent<HTMLElement>) => {
    const text = takesText && target instanceof HTMLInputElement ? target.value : '';
    const address = isTypedAddress(text) ? text.trim() : '';
    if (address === leftAddress.current) return;
    leftAddress.current = address;
    report();
  };
  return (
    <div style={style}>
      <AutoComplete
        onBlur={takeTyped}
        async
        multiple={multiple}
        placeholder={placeholder}
        options={offered}
        suppressionList={suppressionList.map((id) => `users-${id}`)}
        loading={loading}
        error={error}
        allowCreateOption={takesText && isTypedAddress}
        offerCreateOption={false}
        acceptsText={takesText ? isTypedAddress : undefined}
        allowPaste={takesText}
        defaultValue={[value || []].flat().map((hit) => toEntity(hit, cdn_url))}
        onInputChange={(_event, text) => setInputValue(text)}
        onStateChange={(entities) => {
          chosen.current = entities.map(toHit);
          leftAddress.current = '';
          report();
        }}
      />
    </div>
  );
}

const isTypedAddress = (text: string) => isEmailAddress(text.trim());

/** A name or email address that matches no member. */
const textHit = (text: string): LegacySearchHit => ({ _id: text, name: text, type: 'unknown' });

/** Keeps the original record, so that the page gets back what the server sent. */
function toEntity(hit: LegacySearchHit, contentServer: string): SearchEntity {
  const { _id, type, user_id = 0, display_user_name, user_avatar_src_t, alias, email, name, label } = hit;
  if (type === 'users') {
    const avatarSrc = user_avatar_src_t && `${contentServer}/${user_avatar_src_t}`;
    const member = getSearchUserEntity({ id: user_id, displayName: display_user_name, avatarSrc, alias });
    return withHit({ ...member, id: _id }, hit, email);
  }
  if (type === 'groups') return withHit({ ...getSearchUserGroupEntity({ id: _id, name }), id: _id }, hit);
  return withHit(
    {
      __typename: 'SearchEntity',
      id: _id,
      // Makes the list show the label.
      type: null,
      label: label || name || '',
      typeSpecificProps: {},
    },
    hit,
  );
}

const withHit = (entity: SearchEntity, hit: LegacySearchHit, email?: string): SearchEntity => ({
  ...entity,
  typeSpecificProps: { ...entity.typeSpecificProps, email, hit },
});

function toHit({ label, typeSpecificProps }: SearchEntity) {
  const hit = typeSpecificProps.hit as LegacySearchHit | undefined;
  return hit ?? textHit(label);
}
