import type { CallFunc } from '#core/CallFunc';

const LABELS = ['确 定', '取 消'] as const;

/** What a message box says and asks. */
export class CommonTipsViewParam {
  btnLabels: string[];

  constructor(
    /** Without one the box says "提示". */
    public title = '',
    public content = '',
    /** 1, 2, or none at all. */
    public btnCount = 2,
    btnLabels: readonly (string | undefined)[] = [],
    public cbOk: CallFunc | null = null,
    public cbCancel: CallFunc | null = null,
  ) {
    this.btnLabels = LABELS.map((label, i) => btnLabels[i] || label);
  }
}
