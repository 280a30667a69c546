/*
 * Shows a warning about fraud, with a list of charges and, if there is a video id, a row that
 * opens the video outside the app. The id decides two things together: whether the row is there
 * and which of two subheadings follows it. All wording comes from the text constants, and the line
 * and danger colours come from the current theme roles.
 */
import CirclePlay from 'lucide-react-native/icons/circle-play';
import ShieldAlert from 'lucide-react-native/icons/shield-alert';
import { StyleSheet, View } from 'react-native';
import { openUrl } from '@tavreno/common/platform/openUrl';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { FRAUD_CHARGES, POST_CRF_FRAUD_ALERT_TEXTS } from './fraudAlertTexts';

const { ALERT, HEADING, SUBHEADING, SUBHEADING_2, DISCLAIMER, YT_VIDEO_ID } = POST_CRF_FRAUD_ALERT_TEXTS;
/**
 * The id is appended encoded, so a character such as `&` becomes `%26` and can't start another
 * query parameter.
 */
const VIDEO_PAGE = 'https://www.youtube.com/watch?v=';

interface FraudAlertProps {
  /** Of the video that tells more; without it the alert is all words. */
  videoId?: string;
}

/** What somebody should know who has just contacted a seller. */
export const FraudAlert = ({ videoId = YT_VIDEO_ID }: FraudAlertProps) => {
  const { danger, line } = useRoles();
  // The rejection is swallowed because the press handler has nobody to hand it to, and it would
  // otherwise surface as an unhandled promise.
  const watch = (): void => {
    // Without an app for it the words still stand.
    openUrl(VIDEO_PAGE + encodeURIComponent(videoId)).catch(() => {});
  };
  // `Boolean` makes the missing row render as false; a bare string outside a text element is an
  // error in React Native. Each charge is its own key, so no two may read the same.
  return (
    <View style={[styles.alert, { borderColor: line }]} testID="fraudAlert">
      <View style={styles.row}>
        <ShieldAlert color={danger} size={24} />
        <RoleText kind="heading" style={styles.fill}>
          {ALERT}
        </RoleText>
      </View>
      {Boolean(videoId) && (
        <PressArea onPress={watch} style={styles.row} testID="fraudAlertVideo">
          <CirclePlay color={COLORS.purple} size={32} strokeWidth={1.5} />
          <RoleText style={styles.fill} tone="accent">
            {HEADING}
          </RoleText>
        </PressArea>
      )}
      <RoleText>{videoId ? SUBHEADING_2 : SUBHEADING}</RoleText>
      {FRAUD_CHARGES.map((charge) => (
        <RoleText key={charge} style={styles.charge}>{`•  ${charge}`}</RoleText>
      ))}
      <RoleText kind="heading" tone="danger">
        {DISCLAIMER}
      </RoleText>
    </View>
  );
};

const styles = StyleSheet.create({
  alert: { gap: 12, padding: 16, borderWidth: 1, borderRadius: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
  charge: { marginLeft: 4 },
});
