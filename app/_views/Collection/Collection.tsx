import { ItemCover } from 'app/_components/Collection/ItemCover';
import { ErrorBoundary } from 'app/_components/elements/Error/ErrorBoundary';
import { DashboardScreen } from 'app/_components/SharedDashboardComponents/DashboardScreen';
import { useCollectionContext, withCollectionProvider } from './CollectionContextProvider';
import { ItemRenderer } from './ItemRender';

/** Cards that an administrator has put together from the menu. */
export const Collection = withCollectionProvider(() => {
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
