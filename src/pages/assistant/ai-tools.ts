/*
 * Holds the catalogue of AI services that the directory shows, as groups of tools built by two
 * small helpers, `near` and `abroad`. The order here is the order on the screen, except that tools
 * abroad come after the near ones of their group. The overlay opens with the title of the first
 * group, so the list must not be empty. Descriptions double as translation keys by way of keyOf.
 */
import { foreign } from '@/common/foreign-text'
import type { TextKey } from '@/languages/strings'

/**
 * Plain data that ToolCard spreads into its props; `near` and `abroad` build it, so that the
 * address gets its scheme in one place.
 */
export interface AiTool {
  /**
   * Serves as the React key of the card, so it must be unique among the near tools of a group and
   * among those abroad. Its first character becomes the card's icon.
   */
  name: string
  /** Its address. */
  path: string
  /**
   * The Chinese description, which is also handed to getString beside its key. keyOf drops
   * punctuation, digits and spaces: '聊天、写作、翻译，日常问题随时问' becomes '聊天写作翻译日常问题随时问'. Another comma
   * therefore keeps a translation, while another word needs a new entry in the language tables.
   */
  text: string
  /** Its service is in another country than most users of the application. */
  isAbroaded?: boolean
}

/**
 * The title is the identity of a group: the selection is stored as a title, and tabs and sections
 * use it as their key. Two groups with the same title would both count as selected, and the strip
 * would go to the first.
 */
export interface AiToolGroup {
  title: TextKey
  children: readonly AiTool[]
}

/** The language tables know a description by its letters. */
export const keyOf = (text: string) => foreign(text.replace(/[^\u4e00-\u9fa5a-z]/gi, ''))

/**
 * Takes the path without its scheme, which is added here; one that already had it would become a
 * broken address.
 */
const near = (name: string, path: string, text: string): AiTool => ({ name, path: `https://${path}`, text })
/**
 * Differs from a near tool by the flag alone, which moves the card below the line in its group.
 */
const abroad = (name: string, path: string, text: string): AiTool => ({ ...near(name, path, text), isAbroaded: true })

/** A wrong address would lead to strangers: whoever adds one must be sure of it. */
export const aiTools: readonly AiToolGroup[] = [
  {
    title: 'AI对话',
    children: [
      near('Deepseek', 'www.deepseek.com', '擅长推理、编程和数学的对话助手'),
      near('豆包', 'www.doubao.com', '聊天、写作、翻译，日常问题随时问'),
      near('Kimichat', 'kimi.moonshot.cn', '能阅读长文档的对话助手'),
      near('文心一言', 'yiyan.baidu.com', '熟悉中文知识的对话助手'),
      near('腾讯元宝', 'yuanbao.tencent.com', '搜索、总结和写作的对话助手'),
      abroad('ChatGPT', 'chatgpt.com', '回答问题、写作和编程的对话助手'),
      abroad('Claude', 'claude.ai', '分析长文、写作和编程的对话助手'),
      abroad('Google Bard', 'bard.google.com', '结合网络搜索的对话助手'),
      abroad('Perplexity AI', 'www.perplexity.ai', '附带来源的问答搜索'),
      abroad('ChatSonic', 'writesonic.com/chat', '了解最新消息的聊天助手'),
      abroad('Replika', 'replika.com', '陪你聊天的虚拟朋友'),
    ],
  },
  {
    title: 'AI绘画',
    children: [
      abroad('Stable Diffusion', 'stability.ai', '用文字生成图片的开放模型'),
      abroad('Adobe Firefly', 'firefly.adobe.com', '用文字生成图片和效果'),
      abroad('NightCafe', 'creator.nightcafe.studio', '多种风格的绘画社区'),
      abroad('Artbreeder', 'www.artbreeder.com', '混合图片，创造新的肖像和风景'),
      abroad('Deep Dream Generator', 'deepdreamgenerator.com', '把照片变成梦境般的画'),
      abroad('DeepAI', 'deepai.org', '简单快速的图片生成'),
      abroad('Fotor AI Art Generator', 'www.fotor.com', '用文字作画，也能修图'),
    ],
  },
  {
    title: 'AI图像处理',
    children: [
      abroad('Canva', 'www.canva.com', '海报、演示和社交图片的设计工具'),
      abroad('Pixlr', 'pixlr.com', '在浏览器里修图'),
      abroad('Remove.bg', 'www.remove.bg', '一键去除图片背景'),
    ],
  },
  {
    title: 'AI视频',
    children: [
      near('可灵', 'klingai.com', '用文字或图片生成视频'),
      abroad('Runway', 'runwayml.com', '生成和编辑视频的专业工具'),
      abroad('Pika', 'pika.art', '把想法变成短视频'),
      abroad('Synthesia', 'www.synthesia.io', '由虚拟主播讲解的视频'),
      abroad('DeepBrain', 'www.deepbrain.io', '用文稿生成虚拟人视频'),
      abroad('Pictory', 'pictory.ai', '把文章变成视频'),
      abroad('Descript', 'www.descript.com', '像编辑文字一样剪辑视频和播客'),
      abroad('Veed.io', 'www.veed.io', '在线剪辑并自动添加字幕'),
      abroad('Lumen5', 'lumen5.com', '把博客变成宣传视频'),
      abroad('Magisto', 'www.magisto.com', '自动剪辑照片和视频'),
      abroad('Invideo', 'invideo.io', '用模板和文字制作视频'),
    ],
  },
  {
    title: 'AI音频',
    children: [
      abroad('Aiva', 'www.aiva.ai', '为视频和游戏作曲'),
      abroad('Soundraw', 'soundraw.io', '生成可商用的背景音乐'),
      abroad('Boomy', 'boomy.com', '几秒钟创作一首歌'),
      abroad('Mubert', 'mubert.com', '按心情和时长生成音乐'),
      abroad('Murf AI', 'murf.ai', '自然的配音'),
      abroad('Speechify', 'speechify.com', '把文字读给你听'),
      abroad('Lovo', 'lovo.ai', '多种语言的配音和视频'),
    ],
  },
  {
    title: 'AI写作',
    children: [
      abroad('Notion AI', 'www.notion.com', '在笔记中写作和总结'),
      abroad('Writesonic', 'writesonic.com', '文章和广告文案'),
      abroad('copy-ai', 'www.copy.ai', '营销文案和邮件'),
      abroad('Rytr', 'rytr.me', '快速起草短文'),
      abroad('Ink for All', 'inkforall.com', '让文章更容易被搜索到'),
      abroad('Quillbot', 'quillbot.com', '改写句子，检查语法'),
      abroad('Slick Write', 'www.slickwrite.com', '检查英文文章的风格'),
      abroad('Frase', 'www.frase.io', '研究主题并撰写文章'),
      abroad('Sudowrite', 'www.sudowrite.com', '写小说的好帮手'),
      abroad('Text Blaze', 'blaze.today', '用快捷短语输入常用文字'),
    ],
  },
]
