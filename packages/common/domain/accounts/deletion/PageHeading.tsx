/*
 * Sets a title and subtitle through `SectionHeader`, in the sizes and colours of the deletion
 * pages.
 */
import { StyleSheet } from 'react-native';
import { SectionHeader } from '../../../ui/headers/SectionHeader';
import { useRoles } from '../../../ui/theme/DarkLook';

interface PageHeadingProps {
  data: { title: string; subtitle: string };
}

/** What a page of the deletion is about. */
export const PageHeading = ({ data }: PageHeadingProps) => {
  // There is no `dark` prop: the colours come from the hook, and are laid over the fixed styles.
  const { text, quiet } = useRoles();
  return (
    <SectionHeader
      containerStyle={styles.heading}
      data={data}
      subtitleStyle={[styles.subtitle, { color: quiet }]}
      titleStyle={[styles.title, { color: text }]}
    />
  );
};

const styles = StyleSheet.create({
  heading: { paddingHorizontal: 0, marginTop: 8, marginBottom: 12 },
  title: { fontSize: 22, lineHeight: 28 },
  subtitle: { marginTop: 4, fontSize: 14, lineHeight: 20 },
});
