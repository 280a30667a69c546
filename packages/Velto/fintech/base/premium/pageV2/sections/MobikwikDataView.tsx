/*
 * Shows the wallet offer from the store as one pressable card with an icon, a title, a subtitle
 * and a "read more" line. Pressing it opens the MOBIKWIK_SCREEN route without params, because the
 * sheet there reads the same offer from the same selector.
 */
import { StyleSheet, View } from 'react-native';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Buttons, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { usePageV2Navigation } from '../flow/usePageV2Navigation';
import { STRINGS } from '../state/STRINGS';
import { tpV2Selectors } from '../state/tpV2Selectors';
import { sectionStyles } from './sectionStyles';
import { TpProductBg } from './TpProductBg';

/** What a wallet gives to who buys the plan with it. */
export const MobikwikDataView = () => {
  const navigation = usePageV2Navigation();
  // The offer's data has loosely typed fields, so fieldsOf opens it and textOf turns each value
  // into text at the place where it is shown.
  const { image, title, subTitle } = fieldsOf(useSuiteSelector(tpV2Selectors.getTpOfferDataV2).data);
  // The whole card is the press target. The "read more" line is plain text inside it and needs no
  // handler of its own.
  return (
    <TpProductBg style={sectionStyles.section}>
      <PressArea
        activeOpacity={0.8}
        onPress={() => navigation.navigate('MOBIKWIK_SCREEN')}
        style={styles.card}
        testID="tpV2WalletOffer"
      >
        <View style={styles.icon}>
          <KitImage source={textOf(image)} style={styles.picture} />
        </View>
        <View style={styles.texts}>
          <BaseText look={styles.title} numberOfLines={2}>
            {textOf(title)}
          </BaseText>
          <BaseText look={styles.text}>{textOf(subTitle)}</BaseText>
          <BaseText look={styles.link}>{STRINGS.READ_MORE}</BaseText>
        </View>
      </PressArea>
    </TpProductBg>
  );
};

/**
 * The texts take the width that is left after two paddings of 16, the icon of 32 and the gap of
 * 16: a card 328 wide leaves them 248. The icon box clips its picture to rounded corners.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 16, paddingTop: 16, paddingBottom: 12, paddingHorizontal: 16 },
  icon: { width: 32, height: 32, overflow: 'hidden', borderRadius: 8, backgroundColor: Generic.white10 },
  picture: { width: 32, height: 32 },
  texts: { flex: 1, gap: 4 },
  title: { ...Titles.t14_500, lineHeight: 18, color: Generic.white100 },
  text: { ...SubTitles.s12_400, color: Generic.white80 },
  link: { ...Buttons.b12_500_u, marginTop: 4, color: Generic.white80 },
});
