/*
 * Introduces the protections with an icon, a title, up to two lines of text and a picture, and
 * puts the tiles of the plans below. The texts come from the store, and the handlers pass through
 * to the tiles unchanged.
 */
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getTavrenoProtectConfigV2 } from '../insurancePlans';
import { INSURANCE_PAGE_IMAGES } from './INSURANCE_PAGE_IMAGES';
import { InsurancePlanTiles } from './InsurancePlanTiles';
import type { PlanHandlers } from './planHandlers';

/** What protections are for, and which there are: for somebody who has none. */
export const InsuranceNewUserHeader = (handlers: PlanHandlers) => {
  // An empty title gives way to the built-in one, while an empty subtitle is left out together
  // with its gap. The check against '' counts on strings: undefined would pass it and draw an
  // empty line.
  const { title, subTitle1, subTitle2 } = useSuiteSelector(getTavrenoProtectConfigV2);
  return (
    <View>
      <View style={styles.texts}>
        <View style={styles.brand}>
          <KitImage resizeMode="contain" source={COMMON_ICONS.TavrenoIcon} style={styles.icon} />
          <RoleText kind="heading">{title || otherServicesStrings.tavrenoProtect}</RoleText>
        </View>
        {subTitle1 !== '' && (
          <RoleText kind="title" style={styles.centred}>
            {subTitle1}
          </RoleText>
        )}
        {subTitle2 !== '' && (
          <RoleText style={styles.centred} tone="quiet">
            {subTitle2}
          </RoleText>
        )}
      </View>
      <KitImage resizeMode="contain" source={INSURANCE_PAGE_IMAGES.landing} style={styles.picture} />
      <InsurancePlanTiles {...handlers} />
    </View>
  );
};

/**
 * In a parent only 280 wide the picture shrinks to 280 but stays 150 high; contain keeps its
 * proportions.
 */
const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: 8, paddingHorizontal: 24 },
  brand: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 24, height: 24 },
  centred: { textAlign: 'center' },
  picture: { alignSelf: 'center', width: 312, maxWidth: '100%', height: 150, marginVertical: 12 },
});
