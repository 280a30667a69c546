/*
 * Lists the seller's active homes so that one can be picked for setting its visiting hours. The
 * list is asked for through a dispatched action whose promise fills state local to the page. A
 * press pushes the timings route with the home's id and type, and with both present
 * `VisitTimingsScreen` shows the hours of that home in place of this list.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { chatHomeKey } from '../chatHomeKey';
import { useAsked } from './useAsked';
import { fetchPropertiesListData, type VisitHome } from './visitActions';

/** The seller’s active homes: each has hours of its own. */
export const VisitHomesPage = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  // Asked once, on mount. `failed` is either false or the function that asks again. After a
  // failure `homes` is still undefined, so `Screen` then gets `loading` as true together with that
  // function.
  const { value: homes, failed } = useAsked(() => createPromiseDispatch(fetchPropertiesListData, dispatch));

  // An empty `picture` has to fall back to the placeholder too, which is why the image source uses
  // `||`: `??` would let the empty text through.
  const renderHome = (home: VisitHome) => {
    const { propertyId, propertyType, title, place, price, picture } = home;
    return (
      <PressArea
        key={chatHomeKey(home)}
        onPress={() => navigation.push('VISIT_TIMINGS_SCREEN', { propertyId, propertyType })}
        style={styles.home}
        testID="visitHome"
      >
        <KitImage source={picture || COMMON_ICONS.placeholderListView} style={styles.picture} />
        <View style={styles.texts}>
          <RoleText kind="heading" numberOfLines={2}>
            {title}
          </RoleText>
          <RoleText kind="note" numberOfLines={1} tone="quiet">
            {place}
          </RoleText>
          <RoleText kind="note">{price}</RoleText>
        </View>
        <ChevronRight color={ROLES.light.quiet} size={20} />
      </PressArea>
    );
  };
  // The notice is the child for an undefined list as well as for an empty one. Only the `loading`
  // flag tells the two apart.
  return (
    <Screen failed={failed} loading={!homes} testID="visitHomesPage" title="Visit timings">
      {homes?.length ? (
        <>
          <RoleText style={styles.intro} tone="quiet">
            Choose a home to say when people can visit it.
          </RoleText>
          {homes.map(renderHome)}
        </>
      ) : (
        <Notice
          text="Once a home of yours is active, you can open hours for visits here."
          title="No active listings"
        />
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  intro: { padding: 16 },
  home: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderColor: ROLES.light.line,
  },
  picture: { width: 64, height: 56, borderRadius: 6 },
  texts: { flex: 1, rowGap: 2 },
});
