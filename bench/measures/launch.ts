/*
 * Times the launch to two kinds of home against the empty shell, and lists modules of other
 * screens that are evaluated before a home shows. Both measures go through launchTo, which sets up
 * the home before it launches and waits for the content.
 */
import { moduleFiles } from '../builds';
import type { Lab } from '../Lab';
import type { Phone } from '../Phone';
import { emptyScreen, HOME, MEMBER, serveCampaignHome } from '../places';
import type { Content } from '../probes/content';
import { watchModules } from '../probes/modules';
import { noneRow, type Row, ratioRow } from '../report';

const HOMES = { 'fixed home': async () => {}, 'campaign home': serveCampaignHome };

const launchTo = (content: Content, choose: (phone: Phone) => Promise<unknown>) => async (phone: Phone) => {
  await choose(phone);
  await phone.launch(MEMBER);
  return phone.shown(content);
};

export async function launch(lab: Lab) {
  const rows: Row[] = [];
  for (const [home, choose] of Object.entries(HOMES)) {
    const runs = await lab.againstShell(launchTo(HOME, choose), launchTo(emptyScreen('ShopScreen'), choose));
    rows.push(
      ratioRow(
        `Launch to the ${home}`,
        1.5,
        runs.map(({ app, shell }) => [app, shell]),
      ),
    );
  }
  return rows;
}

export async function modules(lab: Lab) {
  const runs = await lab.sideBySide(async (phone) => {
    // Init scripts run at each later navigation, so one call before the first launch covers both
    // homes.
    await phone.screen.addInitScript(watchModules);
    // Gathers over both launches: a module counts if either home evaluates it.
    const evaluated = new Set<number>();
    for (const choose of Object.values(HOMES)) {
      await launchTo(HOME, choose)(phone);
      for (const id of await phone.screen.evaluate(() => benchModules)) evaluated.add(id);
    }
    return moduleFiles().filter((file, id) => evaluated.has(id) && file.startsWith('src/screens/'));
  });

  const isHomes = (file: string) => file.startsWith('src/screens/home/');
  // A probe that saw nothing would otherwise give empty lists, which read as a perfect result.
  if (!runs.every((files) => files.some(isHomes))) throw new Error("The home's own modules were not seen");
  const strangers = runs.map((files) => files.filter((file) => !isHomes(file)));
  return [noneRow('Modules of other screens evaluated before the home', strangers, 'either home')];
}
