/*
 * Draws the parts of a plan's description: a framed row of benefits, sections of bulleted points
 * and the closing small print. They take plain data by props and share no state. The one thing
 * remembered is whether a section is unfolded, and each section remembers its own.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { configureLayoutAnimation } from '@tavreno/common/platform/configureLayoutAnimation';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { openInBrowser } from '@tavreno/common/shared/utilities/openInBrowser';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import type { PlanBenefit, PlanBottomText, PlanPoint, PlanSection } from './insurancePlans';

/**
 * Further benefits aren't drawn: of five, the first three appear, with no button for the others.
 */
const SHOWN_BENEFITS = 3;

/** What a plan is bought for, in a row. */
export const InsuranceBenefitsCard = ({ benefits = [] }: { benefits?: readonly PlanBenefit[] }) => {
  // `line` colours the frame and `card` is painted behind the title, which lies on the frame's
  // upper edge and so hides the stretch beneath it. An absent subtitle becomes a space, so its row
  // keeps its height and the titles stay level.
  const { line, card } = useRoles();
  return (
    <View style={[styles.benefits, { borderColor: line }]}>
      <RoleText kind="note" style={[styles.benefitsTitle, { backgroundColor: card }]}>
        {otherServicesStrings.benefits}
      </RoleText>
      {benefits.slice(0, SHOWN_BENEFITS).map(({ icon, title, subTitle }) => (
        <View key={title} style={styles.benefit}>
          <KitImage source={icon} style={styles.benefitIcon} />
          <RoleText kind="heading" numberOfLines={1}>
            {subTitle || ' '}
          </RoleText>
          <RoleText kind="note" numberOfLines={2} style={styles.centred} tone="quiet">
            {title}
          </RoleText>
        </View>
      ))}
    </View>
  );
};

/**
 * Texts serve as React keys here and in the other lists, so those within one list must differ.
 */
const Point = ({ point: { value, subHeaders } }: { point: PlanPoint }) => (
  <View style={styles.points}>
    <RoleText tone="quiet">{`•  ${value}`}</RoleText>
    {subHeaders.map((text) => (
      <RoleText key={text} style={styles.subPoint} tone="quiet">{`•  ${text}`}</RoleText>
    ))}
  </View>
);

/**
 * Counts the headers alone: a point with its sub-points is one.
 */
const SHOWN_POINTS = 3;

/** A section about a plan. Of a long one the rest comes when it is asked for. */
export const PlanDetails = ({ section: { name, headers } }: { section: PlanSection }) => {
  const [isOpen, setOpen] = useState(false);
  // With three headers there is no button. With five, three are shown and the button brings the
  // other two, as `slice(0, undefined)` takes the whole list.
  const hasMore = headers.length > SHOWN_POINTS;
  const toggle = (): void => {
    // Comes before the state change because React Native animates the layout update that follows
    // the configuration.
    configureLayoutAnimation();
    setOpen(!isOpen);
  };
  return (
    <View style={styles.points}>
      <RoleText kind="heading">{name}</RoleText>
      {headers.slice(0, isOpen ? undefined : SHOWN_POINTS).map((point) => (
        <Point key={point.value} point={point} />
      ))}
      {hasMore && (
        <PressArea accessibilityState={{ expanded: isOpen }} hitSlop={12} onPress={toggle}>
          <RoleText tone="accent">
            {isOpen ? otherServicesStrings.lessDetail : otherServicesStrings.moreDetails}
          </RoleText>
        </PressArea>
      )}
    </View>
  );
};

/** The small print of a plan, with its policy document. */
export const PlanSmallPrint = ({ text }: { text: PlanBottomText }) => {
  // The link is nested in the note's text, so it takes both a note and an address to show it.
  const { note, hyperlinkText, downloadHyperlink, productName, uin } = text;
  // A missing field gives a falsy entry that the filter drops: with only a `uin` of 'X1', the sole
  // line is 'UIN: X1'.
  const lines = [productName && `Product Name: ${productName}`, uin && `UIN: ${uin}`].filter(Boolean);
  return (
    <View style={styles.points}>
      {note !== '' && (
        <RoleText kind="note" tone="quiet">
          {`Note: ${note} `}
          {downloadHyperlink !== '' && (
            <RoleText
              accessibilityRole="link"
              kind="note"
              onPress={() => void openInBrowser(downloadHyperlink)}
              tone="accent"
            >
              {hyperlinkText}
            </RoleText>
          )}
        </RoleText>
      )}
      {lines.map((line) => (
        <RoleText key={line} kind="note" tone="quiet">
          {line}
        </RoleText>
      ))}
    </View>
  );
};

/**
 * `points` spaces a section, a single point and the small print alike, so a change of its gap
 * shows in all three.
 */
const styles = StyleSheet.create({
  benefits: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    gap: 8,
    marginTop: 8,
    paddingHorizontal: 8,
    paddingTop: 20,
    paddingBottom: 16,
    borderWidth: 1,
    borderRadius: 20,
  },
  // It interrupts the frame.
  benefitsTitle: { position: 'absolute', top: -9, left: 20, paddingHorizontal: 8 },
  benefit: { flex: 1, alignItems: 'center', gap: 4 },
  benefitIcon: { width: 24, height: 24 },
  centred: { textAlign: 'center' },
  points: { gap: 8 },
  subPoint: { marginLeft: 16 },
});
