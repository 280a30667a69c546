/** Names a field's parts for tests: its own id, an underscore and the part. */
export const partIds =
  (resourceId: string | undefined) =>
  (part?: string): { testID?: string } => {
    if (!resourceId) return {};
    return { testID: part ? `${resourceId}_${part}` : resourceId };
  };
export type PartIds = ReturnType<typeof partIds>;
