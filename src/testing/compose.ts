import { assemble, type FeatureModule, type ServicesModule } from '../assemble.ts';

const services = import.meta.glob<ServicesModule>('../**/services.ts');
const features = import.meta.glob<FeatureModule>('../game/module/*/{index,windows}.ts');
const others = import.meta.glob(['../{config,avatar,common}/**/*.ts', '!../**/*.{test,bench}.ts', '!../**/testing/*']);

/** As the client is put together; but a file that is broken is left out, and only the tests that need it fail. */
export async function composeForTests(): Promise<void> {
  const [found, classes] = await Promise.all([load(services), load(features), load(others)]);
  assemble(found, classes);
}

async function load<T>(files: Record<string, () => Promise<T>>): Promise<T[]> {
  const loaded = await Promise.all(
    Object.entries(files).map(([file, open]) =>
      open().catch(error => console.warn(`${file} is left out: ${error.message}`)),
    ),
  );
  return loaded.filter(module => module !== undefined);
}
