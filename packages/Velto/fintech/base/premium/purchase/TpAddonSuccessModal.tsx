/*
 * Shows a sheet of thanks whose texts and icon come from the add-on settings in the store. A
 * parent drives it through the ref: `show` opens the sheet, `close` shuts it, and `onClosed` tells
 * the parent that the thanks are over. With empty settings nothing is drawn and `show` calls
 * `onClosed` at once, so a parent that waits for it still goes on.
 */
import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Headings, SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { HightImpactBtn } from '../kit/HightImpactBtn';
import { COLUMN_GRADIENT } from '../kit/planGradients';
import { strings } from '../kit/strings';
import { TpPlanSelectors } from '../state/TpPlanSelectors';

export interface TpAddonSuccessHandle {
  show: () => void;
  close: () => void;
}

interface TpAddonSuccessModalProps {
  ref?: Ref<TpAddonSuccessHandle>;
  /**
   * Also called when no sheet has opened, if `show` finds the settings empty.
   */
  onClosed?: () => void;
}

/** Thanks for an add-on to a plan that was bought before. Without its settings there is nothing to say. */
export const TpAddonSuccessModal = ({ ref, onClosed }: TpAddonSuccessModalProps) => {
  const config = useSuiteSelector(TpPlanSelectors.getTpBundlingAddonConfig);
  // The arrow makes a missing `onClosed` harmless to call.
  const sheet = useSheet({ onClosed: () => onClosed?.() });
  const { open, close } = sheet;
  const isSilent = isEmpty(config);
  // Stands before the early return, because hooks must run in the same order on each render and a
  // silent modal still has to answer `show`. With `isSilent` among the dependencies, settings that
  // arrive later switch `show` from the immediate `onClosed` to opening the sheet.
  useImperativeHandle(
    ref,
    () => ({ show: () => (isSilent ? onClosed?.() : open()), close: () => close('button') }),
    [isSilent, onClosed, open, close],
  );
  if (isSilent) return null;
  // From here on the settings aren't empty, but single fields may still be: each one goes through
  // `textOf` before it is drawn.
  const { title, subTitle } = fieldsOf(config.success);
  return (
    <Sheet
      dark
      background={<Gradient colors={COLUMN_GRADIENT.MODAL_COLORS} style={styles.background} />}
      closeOnPressOutside={false}
      dim={0.7}
      sheet={sheet}
      style={styles.panel}
    >
      <View style={styles.card} testID="tpAddonSuccess">
        <KitImage resizeMode="contain" source={textOf(config.icon2)} style={styles.icon} />
        <View style={styles.texts}>
          <BaseText accessibilityRole="header" look={styles.title}>
            {textOf(title)}
          </BaseText>
          <BaseText look={styles.text}>{textOf(subTitle)}</BaseText>
        </View>
        <HightImpactBtn long onPress={() => close('button')} theme="fuchsia" title={strings.CONTINUE} />
      </View>
    </Sheet>
  );
};

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: 30, borderTopRightRadius: 30 },
  background: { flex: 1 },
  card: { alignItems: 'center', gap: 20, paddingTop: 20, paddingHorizontal: 24, paddingBottom: 24 },
  icon: { width: 50, height: 38 },
  texts: { alignItems: 'center', gap: 8 },
  title: { ...Headings.h18_500, lineHeight: 24, color: COLORS.white, textAlign: 'center' },
  text: { ...SubTitles.s14_400, lineHeight: 20, color: Generic.white80, textAlign: 'center' },
});
