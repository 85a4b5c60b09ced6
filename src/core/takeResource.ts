import { resources } from '#engine/assets/ResourceLoader';

/** A loaded resource for someone who keeps it: the loader lets go of it. Null when it isn't loaded. */
export function takeResource<T>(name: string): T | null {
  const content = resources.get<T>(name);
  resources.release(name);
  return content;
}
