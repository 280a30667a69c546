import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { TagLabel } from '../../../ui/buttons/TagLabel';

/** Says that something is new, in a line with its title. */
export const NewTag = ({ style, ...rest }: ComponentProps<typeof TagLabel>) => (
  <TagLabel {...rest} style={[styles.inline, style]} />
);

const styles = StyleSheet.create({ inline: { position: 'relative', right: 0 } });
