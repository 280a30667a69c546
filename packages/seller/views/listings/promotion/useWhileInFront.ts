import { useSellerNavigation } from '../../shared/useSellerNavigation';

/**
 * What waits for an answer goes on only while its page is in front. So a second tap opens nothing more, nor does an
 * answer that comes once the seller has left.
 */
export const useWhileInFront = () => {
  const navigation = useSellerNavigation();
  return <Answer extends readonly unknown[]>(goOn: (...answer: Answer) => void) =>
    (...answer: Answer): void => {
      if (navigation.isFocused()) goOn(...answer);
    };
};
