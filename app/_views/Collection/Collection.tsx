/*
 * Shows the collection of the current route as a dashboard page, with its name and icon in the
 * header and its cards below. The provider has to wrap the component, because it reads the
 * collection from the context itself.
 */
import { ItemCover } from 'app/_components/Collection/ItemCover';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { DashboardScreen } from 'app/_components/SharedDashboardComponents/DashboardScreen';
import { useCollectionContext, withCollectionProvider } from './CollectionContextProvider';
import { ItemRenderer } from './ItemRender';

/** A page of cards that an administrator has put together from menu items. */
export const Collection = withCollectionProvider(() => {
  // The name is undefined if the menu lacks the collection.
  const { name = '', iconName, iconUrl } = useCollectionContext();
  return (
    <ErrorBoundary>
      <DashboardScreen
        type="collection"
        title={name}
        iconComponent={<ItemCover size={40} iconName={iconName} iconUrl={iconUrl} />}
        isWide
      >
        <ItemRenderer />
      </DashboardScreen>
    </ErrorBoundary>
  );
});
