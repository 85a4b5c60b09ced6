import { SingtonClass } from '../SingtonClass.ts';

declare module '#core/App' {
  interface Services {
    WordFilter: WordFilter;
  }
}

/** A step on the way through the listed words, one UTF-16 unit each. */
export class WordNode {
  /** A listed word ends here. */
  isEnd = false;
  private readonly children = new Map<string, WordNode>();

  constructor(
    readonly value = '',
    readonly parentNode: WordNode | null = null,
  ) {}

  getChild(unit: string): WordNode | undefined {
    return this.children.get(unit);
  }

  addChild(unit: string): WordNode {
    const child = new WordNode(unit, this);
    this.children.set(unit, child);
    return child;
  }
}

export interface FilterResult {
  hasDirty: boolean;
  filteredWord: string;
}

/** Finds and masks the words that players may not use. */
export class WordFilter extends SingtonClass {
  repChar = '*';
  private treeRoot: WordNode | null = null;

  /** Takes the list, whose words are separated by "、" and by nothing else. A list that is there already stays. */
  initTreeConfs(list: string): void {
    if (this.treeRoot) return;
    this.treeRoot = new WordNode();
    for (const word of list.replace(/^\ufeff/, '').split('、')) {
      let node = this.treeRoot;
      for (let i = 0; i < word.length; i++) node = node.getChild(word[i]!) ?? node.addChild(word[i]!);
      if (word) node.isEnd = true;
    }
  }

  /** Masks every listed word, the longest that begins at its place. */
  filterWord(text: string, mask = this.repChar): FilterResult {
    const result: FilterResult = { hasDirty: false, filteredWord: '' };
    for (let at = 0; at < text.length; ) {
      const length = this.wordAt(text, at);
      result.hasDirty ||= length > 0;
      result.filteredWord += length ? this.getReplaceStr(mask || this.repChar, length) : text[at];
      at += length || 1;
    }
    return result;
  }

  getReplaceStr(mask: string, count: number): string {
    return mask.repeat(count);
  }

  clean(): void {
    this.treeRoot = null;
  }

  /** The length of the longest listed word at this place, or 0. */
  private wordAt(text: string, start: number): number {
    let node = this.treeRoot;
    let length = 0;
    for (let i = start; node && i < text.length; i++) {
      node = node.getChild(text[i]!) ?? null;
      if (node?.isEnd) length = i + 1 - start;
    }
    return length;
  }
}
