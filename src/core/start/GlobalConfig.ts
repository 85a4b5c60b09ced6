/** Settings as members of the class. */
export class GlobalConfig {
  /** Copies values onto the member whose own value names their key, or onto a member of that name. */
  static init(values: Record<string, unknown>): void {
    const members = GlobalConfig as unknown as Record<string, unknown>;
    const names = new Map(
      Object.entries(members).flatMap(([name, value]) => (typeof value === 'string' ? [[value, name]] : [])),
    );
    for (const [key, value] of Object.entries(values)) members[names.get(key) ?? key] = value;
  }
}
