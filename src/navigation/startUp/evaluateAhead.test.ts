import { observable } from 'mobx';
import { bagRoutes } from '../routes/bag';
import { evaluateAhead } from './evaluateAhead';

test('evaluates the screens near the home only while that rests, and goes on when the shopper is back', () => {
  jest.useFakeTimers();
  const evaluated = jest.spyOn(bagRoutes.BagScreen, 'screen');
  const home = observable({ isHomeAtRest: false });
  const stop = evaluateAhead(home);

  home.isHomeAtRest = true;
  expect(evaluated).not.toHaveBeenCalled();
  home.isHomeAtRest = false;
  jest.runAllTimers();
  expect(evaluated).not.toHaveBeenCalled();

  home.isHomeAtRest = true;
  jest.runAllTimers();
  expect(evaluated).toHaveBeenCalledTimes(1);
  stop();
});
