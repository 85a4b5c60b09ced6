import { RandomUtils } from '../numbers/RandomUtils.ts';
import { SingtonClass } from '../SingtonClass.ts';
import { takeResource } from '../takeResource.ts';

declare module '#core/App' {
  interface Services {
    NameUtil: NameUtil;
  }
}

interface NameParts {
  name1?: string;
  name2?: string;
  name3?: string;
  name4?: string;
}

/** Draws names for characters from a list of parts. */
export class NameUtil extends SingtonClass {
  private nameLibrary: readonly NameParts[] = [];

  init(): void {
    this.nameLibrary = takeResource<NameParts[]>('found_name_json') ?? [];
  }

  getRandomName(): string {
    const [p1, p2, p3, p4] = (['name1', 'name2', 'name3', 'name4'] as const).map(part => this.draw(part));
    if (p1 && p2 && !p3 && !p4) return p1 + p2;
    if (p1 && !p2 && p3 && !p4) return p1 + p3;
    if (!p1 && p2 && p3 && !p4) return p3 + p2;
    return RandomUtils.getInstance().randomArray([`${p1}${p2}`, `${p1}${p3}`, `${p1}${p3}${p4}`, `${p3}${p2}`]);
  }

  private draw(part: keyof NameParts): string {
    const parts = this.nameLibrary.flatMap(parts => parts[part] || []);
    return parts.length ? RandomUtils.getInstance().randomArray(parts) : '';
  }
}
