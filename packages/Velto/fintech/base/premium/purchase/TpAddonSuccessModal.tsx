import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { DragHandle } from '@tavreno/common/ui/sheets/DragHandle';
import { SheetBackdrop } from '@tavreno/common/ui/sheets/SheetBackdrop';
import { SheetGrip } from '@tavreno/common/ui/sheets/SheetGrip';
import { SheetPanel } from '@tavreno/common/ui/sheets/SheetPanel';
import { SheetWindow } from '@tavreno/common/ui/sheets/SheetWindow';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Headings, SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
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
  onClosed?: () => void;
}

const CLOSE_DISTANCE = 80;

/** Thanks for an add-on to a plan that was bought before. Without its settings there is nothing to say. */
export const TpAddonSuccessModal = ({ ref, onClosed }: TpAddonSuccessModalProps) => {
  const config = useSuiteSelector(TpPlanSelectors.getTpBundlingAddonConfig);
  const { bottom } = useDeviceInsets();
  const sheet = useSheet({ onClosed: () => onClosed?.() });
  const { open, close } = sheet;
  const isSilent = isEmpty(config);
  useImperativeHandle(
    ref,
    () => ({ show: () => (isSilent ? onClosed?.() : open()), close: () => close('button') }),
    [isSilent, onClosed, open, close],
  );
  if (isSilent) return null;
  const { title, subTitle } = fieldsOf(config.success);
  return (
    <SheetWindow sheet={sheet}>
      <SheetBackdrop sheet={sheet} style={styles.backdrop} />
      <SheetPanel sheet={sheet}>
        <SheetGrip closeDistance={CLOSE_DISTANCE} holdsContent sheet={sheet}>
          <Gradient
            colors={COLUMN_GRADIENT.MODAL_COLORS}
            style={[styles.card, { paddingBottom: 24 + bottom }]}
            testID="tpAddonSuccess"
          >
            <DragHandle color={VELTO_COLORS.white35} />
            <KitImage resizeMode="contain" source={textOf(config.icon2)} style={styles.icon} />
            <View style={styles.texts}>
              <BaseText accessibilityRole="header" look={styles.title}>
                {textOf(title)}
              </BaseText>
              <BaseText look={styles.text}>{textOf(subTitle)}</BaseText>
            </View>
            <HightImpactBtn long onPress={() => close('button')} theme="fuchsia" title={strings.CONTINUE} />
          </Gradient>
        </SheetGrip>
      </SheetPanel>
    </SheetWindow>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  card: {
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 24,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
  },
  icon: { width: 50, height: 38 },
  texts: { alignItems: 'center', gap: 8 },
  title: { ...Headings.h18_500, lineHeight: 24, color: COLORS.white, textAlign: 'center' },
  text: { ...SubTitles.s14_400, lineHeight: 20, color: Generic.white80, textAlign: 'center' },
});
