/*
 * Numbers the remarks from 1 and adds a closing line below them. With no remarks it draws nothing,
 * not even that line. The number is part of each key, so two equal remarks still have different
 * keys.
 */
import { StyleSheet } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { Column } from '../kit/withSpacingProps';
import { mortgageStrings } from '../mortgageStrings';

/** Why something was refused, if anybody has said so. */
export const RejectionRemarks = ({ remarks }: { remarks: readonly string[] }) =>
  remarks.length > 0 && (
    <Column gap={16}>
      {remarks
        .map((remark, index) => `${index + 1}. ${remark}`)
        .map((line) => (
          <RoleText key={line}>{line}</RoleText>
        ))}
      <RoleText style={styles.centred} tone="quiet">
        {mortgageStrings.PHRASES.REJECTION_FOOTER}
      </RoleText>
    </Column>
  );

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
