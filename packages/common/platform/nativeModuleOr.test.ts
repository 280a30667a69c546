import { TruecallerModule } from './TruecallerModule';

const mockComplain = jest.spyOn(console, 'error').mockImplementation(() => {});

test('an iPhone without the caller-ID module goes on at once, and without a complaint', () => {
  const goOn = jest.fn();
  TruecallerModule.requestTrueProfile();
  TruecallerModule.renderTruecaller(goOn);
  expect(goOn).toHaveBeenCalledTimes(1);
  expect(mockComplain).not.toHaveBeenCalled();
});
