import { ACCOUNTS, startApp } from '@test/sandbox';
import { PAGE_TYPES } from '@/utils/linkResolver/pageTypes';
import { MAIN_STACKS, type StackName } from '../routeEntry';
import { routesOf } from '../routeTable';

const TABS = ['Root', 'Profile'];
const holds = (stack: StackName, route: string) => routesOf(stack).some(({ name }) => name === route);

/** The shop's stack is there from the start, and takes what the one in front lacks. */
const opensAnywhere = (route: string) =>
  TABS.includes(route) ||
  holds('root', route) ||
  route === 'ShopScreen' ||
  MAIN_STACKS.every((stack) => holds(stack, route));

test.each(['guest', 'member'])('a link leads a %s to its page from every tab', async (who) => {
  await startApp(who === 'member' ? ACCOUNTS.sari : 'id');
  const lost = Object.entries(PAGE_TYPES).flatMap(([type, open]) => {
    const routes: string[] = [];
    const navigate = jest.fn().mockImplementation((route) => routes.push(route));
    const dispatch = jest
      .fn()
      .mockImplementation(({ payload }) => navigate(payload.name ?? payload.routes[0].name));
    open({ navigation: { navigate, dispatch }, valueType: 'value', url: 'https://www.tavrine.example' });
    return routes.filter((route) => !opensAnywhere(route)).map((route) => `${type}: ${route}`);
  });
  expect(lost).toEqual([]);
});
