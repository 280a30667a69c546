/*
 * Asks for a confirmation before a payer leaves a protection out of a payment. A parent calls
 * `open` through the ref with the protection's type, the amounts and the action to run; these are
 * held in `asked`, and the content is mounted only while that is set. The button that gives the
 * protection up runs the action and closes the sheet, the one that keeps it just closes. Once the
 * sheet is closed `asked` is cleared, so the next opening starts anew.
 */
import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import { useSheet } from '@tavreno/common/ui/sheets/useSheet';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { trackEvent } from '../shared/analytics';
import { CHECKBOX_RETENTION_CONFIG, getRetentionTitle, type INSURANCE_KEYS } from './checkboxRetention';
import { EA, EC } from './insuranceEvents';
import { PROTECTION_IMAGES } from './PROTECTION_IMAGES';

/**
 * Handed over anew with each `open`, so one mounted sheet can serve different protections and
 * payments.
 */
export interface RetentionParameters {
  /**
   * Picks the entry of CHECKBOX_RETENTION_CONFIG, and through its `topImg` the picture, so a new
   * key needs an entry there.
   */
  type: keyof typeof INSURANCE_KEYS;
  /** Rupees of the payment, and of the protection. */
  amount: number;
  policyPrice: number;
  /** The payer goes without the protection. */
  clickAction: () => void;
}

export interface CheckboxRetentionHandle {
  open: (parameters: RetentionParameters) => void;
}

interface ContentProps extends Omit<RetentionParameters, 'clickAction'> {
  /**
   * A yes agrees to leave the protection out and a no keeps it, which is why the primary button
   * carries `noCta`.
   */
  onYes: () => void;
  onNo: () => void;
}

const CheckboxRetentionContent = ({ type, amount, policyPrice, onYes, onNo }: ContentProps) => {
  const { topImg, topLine, middleLine, bottomLine, noCta, yesCta } = CHECKBOX_RETENTION_CONFIG[type];
  // The empty list ties the two events to mounting and unmounting: OPEN when the content appears,
  // CLOSED when it goes, whichever button was pressed. A second `open` while the content stands
  // changes its texts without another OPEN.
  useEffect(() => {
    trackEvent(EC.INSURANCE_DROP_OFF_POPUP, EA.OPEN);
    return () => trackEvent(EC.INSURANCE_DROP_OFF_POPUP, EA.CLOSED);
  }, []);
  return (
    <View style={styles.content}>
      <KitImage source={PROTECTION_IMAGES[topImg]} style={styles.picture} />
      <HighlightedText
        highlightStyle={styles.highlight}
        style={styles.title}
        text={getRetentionTitle(type, policyPrice, amount)}
        wordsToHighlight={[topLine.highLight]}
      />
      <View style={styles.chip}>
        <HighlightedText
          highlightStyle={styles.highlight}
          style={styles.note}
          text={middleLine.title}
          wordsToHighlight={[middleLine.highLight]}
        />
      </View>
      <RoleText tone="quiet">{bottomLine}</RoleText>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <PrimaryButton
            onPress={() => {
              // Sent before `onNo`, so that the click is reported ahead of the CLOSED that
              // unmounting sends.
              trackEvent(EC.INSURANCE_DROP_OFF_POPUP, EA.KEEP_CLICKED);
              onNo();
            }}
            title={noCta}
          />
        </View>
        <PressArea
          onPress={() => {
            trackEvent(EC.INSURANCE_DROP_OFF_POPUP, EA.DISABLE_CLICKED);
            onYes();
          }}
          style={[styles.button, styles.skip]}
        >
          <RoleText kind="button" tone="quiet">
            {yesCta}
          </RoleText>
        </PressArea>
      </View>
    </View>
  );
};

/** Asks who takes the tick from a protection whether they mean it. Who draws the sheet away keeps the protection. */
export const CheckboxRetentionSheet = ({ ref }: { ref?: Ref<CheckboxRetentionHandle> }) => {
  // Stays set until `onClosed`, so the words don't vanish while the sheet is still going away.
  const [asked, setAsked] = useState<RetentionParameters>();
  const sheet = useSheet({
    onClosed: (closer) => {
      if (closer === 'outside') asked?.clickAction();
      setAsked(undefined);
    },
  });
  const { open, close } = sheet;
  useImperativeHandle(
    ref,
    () => ({
      open: (parameters) => {
        setAsked(parameters);
        open();
      },
    }),
    [open],
  );
  // Passes 'button' as the closer, which `onClosed` tells apart from 'outside', so the action
  // isn't run a second time.
  const skip = (): void => {
    asked?.clickAction();
    close('button');
  };
  return (
    <Sheet dark dim={0.7} sheet={sheet}>
      {asked && <CheckboxRetentionContent {...asked} onNo={() => close('button')} onYes={skip} />}
    </Sheet>
  );
};

/**
 * Both buttons have `flex: 1` and so share the row equally.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingTop: 8, paddingBottom: 16 },
  picture: { width: 96, height: 96 },
  title: { ...TEXT_STYLES.title, color: VELTO_COLORS.white, textAlign: 'center' },
  note: { ...TEXT_STYLES.note, color: VELTO_COLORS.white },
  highlight: { color: ROLES.dark.accent },
  chip: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 16, backgroundColor: ROLES.dark.inset },
  buttons: { flexDirection: 'row', gap: 12, alignSelf: 'stretch' },
  button: { flex: 1 },
  skip: { alignItems: 'center', justifyContent: 'center', minHeight: 48 },
});
